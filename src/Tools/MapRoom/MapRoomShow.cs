/*
 * Opens the map room in a prepared state. The scene's name picks the constructor values, and Cast
 * applies them through MapRoomData before the base class casts the room.
 */
using Corvanta.MapRoom;

namespace Corvanta.Tools;

/// <summary>The map room as children see it who are further on.</summary>
/// <inheritdoc cref="MapRoomData"/>
[Scene("MapRoomHalfOpen", 5, false, false)]
[Scene("MapRoomAllOpen", 13, false, false)]
[Scene("MapRoomNewPlace", 2, true, false)]
[Scene("MapRoomMoon", 6, true, false)]
[Scene("MapRoomAsteroid", 2, false, true)]
[Scene(WithVedud, 3, false, false)]
public sealed class MapRoomShow(int level, bool showNewLocationEvent, bool showRevoVer) : MapRoomScene
{
    const string WithVedud = "MapRoomVedud";
    const int GradeOfVedud = 3;

    protected override void Cast()
    {
        // Only the Vedud scene needs this: it repeats the step until the grade is 3, and a child
        // already there skips it.
        while (OpenedAs == WithVedud && OriginDataSystem.DataSystem.CurrentGrade < GradeOfVedud)
            OriginDataSystem.DataSystem.OriginsGradeUp();
        new MapRoomData(level, showNewLocationEvent, showRevoVer).Apply();
        base.Cast();
    }
}
