package com.lorvanta.headphones

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Reports when headphones are disconnected. See src/platform/audioPlayer. */
class HeadphonesModule : Module() {
  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) = sendEvent("disconnect")
  }

  override fun definition() = ModuleDefinition {
    Name("Headphones")

    Events("disconnect")

    OnCreate {
      val disconnect = IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY)
      appContext.reactContext?.registerReceiver(receiver, disconnect)
    }

    OnDestroy { appContext.reactContext?.unregisterReceiver(receiver) }
  }
}
