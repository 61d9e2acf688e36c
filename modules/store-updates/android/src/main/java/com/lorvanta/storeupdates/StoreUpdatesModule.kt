package com.lorvanta.storeupdates

import android.app.Activity
import com.google.android.play.core.appupdate.AppUpdateInfo
import com.google.android.play.core.appupdate.AppUpdateManager
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.InstallStateUpdatedListener
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Downloads an update from the store while the app is running. See src/platform/inAppUpdates. */
class StoreUpdatesModule : Module() {
  private var connected: AppUpdateManager? = null

  /** Created at its first use, so that it doesn't slow down the start of the app. */
  private val store: AppUpdateManager
    get() = connected ?: connect()

  private val progress = InstallStateUpdatedListener { state ->
    if (state.installStatus() == InstallStatus.DOWNLOADING) {
      val received = state.bytesDownloaded().toDouble()
      val total = state.totalBytesToDownload().toDouble()
      sendEvent("download", mapOf("received" to received, "total" to total))
    } else if (state.installStatus() == InstallStatus.DOWNLOADED) {
      sendEvent("downloaded")
    }
  }

  override fun definition() = ModuleDefinition {
    Name("StoreUpdates")

    Events("download", "downloaded")

    AsyncFunction("isAvailable") { promise: Promise -> checkAvailability(promise) }

    AsyncFunction("start") { promise: Promise -> startDownload(promise) }

    AsyncFunction("complete") { promise: Promise -> install(promise) }

    OnDestroy { connected?.unregisterListener(progress) }
  }

  private fun connect(): AppUpdateManager {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    val manager = AppUpdateManagerFactory.create(context)
    manager.registerListener(progress)
    connected = manager
    return manager
  }

  private fun checkAvailability(promise: Promise) {
    withUpdate(promise) { update ->
      val isOffered = update.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE
      promise.resolve(isOffered || update.installStatus() == InstallStatus.DOWNLOADED)
    }
  }

  /** Resolves to whether the reader has accepted the update. */
  private fun startDownload(promise: Promise) {
    val activity = appContext.throwingActivity
    withUpdate(promise) { update ->
      if (update.installStatus() == InstallStatus.DOWNLOADED) {
        // Downloaded by an earlier run of the app, which ended before the update was installed.
        sendEvent("downloaded")
        promise.resolve(true)
      } else {
        askReader(update, activity, promise)
      }
    }
  }

  private fun askReader(update: AppUpdateInfo, activity: Activity, promise: Promise) {
    store
      .startUpdateFlow(update, activity, AppUpdateOptions.defaultOptions(AppUpdateType.FLEXIBLE))
      .addOnSuccessListener { result ->
        when (result) {
          Activity.RESULT_OK -> promise.resolve(true)
          Activity.RESULT_CANCELED -> promise.resolve(false)
          else -> fail(promise, IllegalStateException("The store returned $result"))
        }
      }
      .addOnFailureListener { error -> fail(promise, error) }
  }

  private fun install(promise: Promise) {
    store
      .completeUpdate()
      .addOnSuccessListener { promise.resolve() }
      .addOnFailureListener { error -> fail(promise, error) }
  }

  /** Requests a new `AppUpdateInfo` for each call, because each can start only one update. */
  private fun withUpdate(promise: Promise, use: (AppUpdateInfo) -> Unit) {
    store.appUpdateInfo
      .addOnSuccessListener { update -> use(update) }
      .addOnFailureListener { error -> fail(promise, error) }
  }

  private fun fail(promise: Promise, error: Exception) {
    promise.reject("ERR_STORE_UPDATE", error.message, error)
  }
}
