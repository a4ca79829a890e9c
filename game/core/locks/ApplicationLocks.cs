namespace Data.Locks;

/// <summary>Open in one scene.</summary>
public sealed class ByCurrentSceneLock : Lock
{
    public required string sceneName { get; init; }
}

/// <summary>Open on one platform. A desktop counts as Android.</summary>
public sealed class ByCurrentPlatformLock : Lock
{
    public enum Platform { Android = 0, IPhone = 1 }

    public required Platform CurrentPlatform { get; init; }
}

/// <summary>Open for copies that came from one of these stores.</summary>
public sealed class ByApplicationInstaller : Lock
{
    public required IReadOnlyList<string> validInstallers { get; init; }
}

/// <summary>Open in the edition of the game that has this package name.</summary>
public sealed class ByPackageNameLock : Lock
{
    public required string targetPackageName { get; init; }
}

sealed class ByCurrentSceneLockEvaluator(SceneNames scenes) : LockEvaluator<ByCurrentSceneLock>
{
    protected override bool IsOpen(ByCurrentSceneLock condition) => scenes.CurrentSceneName == condition.sceneName;
}

sealed class ByCurrentPlatformLockEvaluator : LockEvaluator<ByCurrentPlatformLock>
{
    protected override bool IsOpen(ByCurrentPlatformLock condition) =>
        (condition.CurrentPlatform == ByCurrentPlatformLock.Platform.IPhone) == OperatingSystem.IsIOS();
}

sealed class ByApplicationInstallerEvaluator : LockEvaluator<ByApplicationInstaller>
{
    /// <summary>A desktop copy is installed by no store.</summary>
    const string InstallerName = "";

    protected override bool IsOpen(ByApplicationInstaller condition) => condition.validInstallers.Contains(InstallerName);
}

sealed class ByPackageNameLockEvaluator : LockEvaluator<ByPackageNameLock>
{
    protected override bool IsOpen(ByPackageNameLock condition) => condition.targetPackageName == AppRoot.PackageName;
}
