namespace Services;

/// <summary>The buttons of a panel for trying the cloud. None is connected.</summary>
public sealed class GoogleCloudAdminUIController : Component
{
    public string tempData = "TEST_STRING", tempData_key = "TEST_KEY";

    public void Save() { }
    public void Load() { }
    public void OpenIntent() { }
}
