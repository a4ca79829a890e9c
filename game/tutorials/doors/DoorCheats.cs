using Cheats;

namespace Meta.VisualTutorials;

sealed class DoorCheats(VisualTutorialsModule doors) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Dock").Action("Open All Doors", doors.OpenAllDoors);
}
