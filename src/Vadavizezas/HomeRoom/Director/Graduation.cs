using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The last visit's end: Robin is proud, and Pellix comes to take the child to the big world.</summary>
static class Graduation
{
    static readonly SoundTable lines = SoundTable.Named(nameof(HomeRoomBindings));
    static readonly Vector2 wings = Screen.Spot(2200, 1170);
    static readonly Vector2 onTheRug = Screen.Spot(1330, 1170);
    static readonly Vector2 aboveTheRoom = Screen.Spot(2250, 120);

    public static Asset[] Needs => [lines, Pellix.Front];

    public static Story Play(HomeRoomBindings room)
    {
        var words = lines["TransitionToOriginsTimeline"];
        var robin = room.robinHandler.robinAnimator;
        var voice = room.Room.Add(new SoundSource());
        var pellix = new Actor(Pellix.Front) { Order = Depth.Frame - 1, Pace = 1.8f }.SpeaksAs("Pellix");
        room.Room.Put("Pellix", pellix, wings).Sized(1.3f);

        room.Voice.Hush();
        robin.Set(RobinMoves.HappyTalk, true);
        Particles.Burst(ParticleKind.Confetti, room.robinHandler.robinParent.Position.AsVector2() + new Vector2(0, 4));
        yield return Wait.All(voice.Play(words.Pick(0)), pellix.WalkTo(onTheRug));
        robin.Set(RobinMoves.HappyTalk, false);
        yield return Wait.All(voice.Play(words.Pick(1)), pellix.Play("cheer"));
        robin.Play(RobinMoves.Waves);
        (pellix.FacesLeft, pellix.HasShadow) = (false, false);
        pellix.Play("fly");
        yield return pellix.MoveTo(aboveTheRoom, 1.7f).Eased(Ease.InQuad);
    }
}
