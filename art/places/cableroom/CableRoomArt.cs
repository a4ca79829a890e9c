namespace Art.Shapes;

/// <summary>The second place of episode 3.</summary>
sealed class CableRoomArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["cable_floor"] = new(CableRoom.Floor),
        ["cable_walls"] = new(CableRoom.Walls),
        ["cable_scarf"] = new(CableRoom.Scarf),
        ["cable_rack"] = new(kit => CableProps.Rack(kit, 0x2F5F66, 0x5CA8A4)),
        ["cable_rack_blue"] = new(kit => CableProps.Rack(kit, 0x34508C, 0x6C98D4)),
        ["cable_lamps"] = new(CableProps.Lamps, CableProps.LampClips),
        ["cable_socket"] = new(CableProps.Socket),
        ["cable_ball"] = new(CableProps.Ball, CableProps.BallClips),
        ["cable_plug"] = new(CableProps.Plug),
        ["cable_plug_pulled"] = new(CableProps.PulledPlug),
    };
}
