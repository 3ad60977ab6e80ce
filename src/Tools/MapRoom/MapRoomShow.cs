using Corvanta.MapRoom;

namespace Corvanta.Tools;

/// <summary>The map room as children see it who are further on.</summary>
/// <inheritdoc cref="MapRoomData"/>
[Scene("MapRoomHalfOpen", 3, false, false)]
[Scene("MapRoomAllOpen", 7, false, false)]
[Scene("MapRoomNewPlace", 2, true, false)]
[Scene("MapRoomMoon", 6, true, false)]
[Scene("MapRoomAsteroid", 2, false, true)]
public sealed class MapRoomShow(int level, bool showNewLocationEvent, bool showRevoVer) : MapRoomScene
{
    protected override void Cast()
    {
        new MapRoomData(level, showNewLocationEvent, showRevoVer).Apply();
        base.Cast();
    }
}
