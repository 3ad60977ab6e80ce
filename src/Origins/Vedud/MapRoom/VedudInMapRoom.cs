/*
 * Brings Vedud into the map room, lets him wait beside the globe and sometimes sends him away
 * again. Cast puts him below his place; Play then either shows him in after a profile was chosen,
 * or sets him there at once and decides whether he stays. A tap is handled by TapOnVedud, whose
 * IsTapped keeps this scene from closing while he leads the child on. The last entrance is kept in
 * the settings and also decides his side.
 */
using Corvanta.MapRoom;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Vedud has come to the map room, and waits beside the globe. It opens on top of that room.</summary>
[Scene("VedudInMapRoom")]
[NeedsClassicChild]
public sealed class VedudInMapRoom : Storyboard
{
    const float MuchFuel = 70;
    const int SentAway = 2;
    const float Size = 0.72f;
    const int Order = 40;

    static readonly Vector2 mapRoomLocationForVedudLeft = Screen.Spot(432, 1168);
    static readonly Vector2 mapRoomLocationForVedudRight = Screen.Spot(1480, 1168);
    static readonly Vector2 outside = new(0, -6);

    readonly Actor vedud = new(VedudPuppet.Front) { Order = Order };

    protected override IEnumerable<Asset> Needs => [VedudPuppet.Front, .. TapOnVedud.Needs];

    static string SkipKey => $"{Constants.VEDUD_SKIP}{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}";

    // He comes in five ways, and remembers the last one.
    static int Entrance
    {
        get => Settings.GetInt(Constants.VEDUD_TIMELINE_INDEX);
        set => Settings.SetInt(Constants.VEDUD_TIMELINE_INDEX, value);
    }

    /// <summary>
    /// Asked anew after each motion, since a tap can come while he moves.
    /// </summary>
    bool IsCalled => vedud.Object.Need<TapOnVedud>().IsTapped;

    static Vector2 Place => Entrance is 1 or 4 ? mapRoomLocationForVedudRight : mapRoomLocationForVedudLeft;

    protected override void Cast() =>
        Put("Vedud", vedud.SpeaksAs("Vedud"), Place + outside).Sized(Size).With(new TapOnVedud(vedud));

    protected override Story Play()
    {
        if (DataSystem.IsComingFromProfileSelection)
        {
            yield return Wait.For(ShowVedud());
            yield return vedud.Play("wave");
            Rest();
            yield break;
        }
        vedud.Object.Position = new Vector3(Place, 0);
        // He stays while the fuel is at 70 or less, unless the skip setting is 1. Writing 2 below
        // uses up that 1, so next time the fuel alone decides.
        if (Settings.GetInt(SkipKey) != 1 && DataSystem.GetFuelLevel() <= MuchFuel)
        {
            Rest();
            yield break;
        }
        yield return Wait.Seconds(1);
        Settings.SetInt(SkipKey, SentAway);
        yield return vedud.Play("wave");
        if (!IsCalled)
            yield return Wait.For(Popout());
    }

    // Without the map room around him there is nothing else to do here.
    void Rest()
    {
        if (!Scenes.IsLoaded("MapRoom"))
            Object.Add(Cue.End());
    }

    Story ShowVedud()
    {
        var last = Entrance;
        // Never the same way twice running: after 2, he picks from 0, 1, 3 and 4. It must be
        // stored before Place is read, which depends on it.
        Entrance = Chance.Pick([.. Enumerable.Range(0, 5).Where(way => way != last)]);
        var place = Place;
        // Five units further out on his own side, so he does not cross the globe.
        var side = new Vector2(Math.Sign(place.X) * 5, 0);
        switch (Entrance)
        {
            case 0 or 1:
                vedud.Object.Position = new Vector3(place + side, 0);
                yield return vedud.WalkTo(place);
                break;
            case 2:
                vedud.Object.Position = new Vector3(place + side, 0);
                yield return vedud.JumpTo(place, 0.9f, 1.5f, hops: 3);
                break;
            // Ways 3 and 4 rise from below, left and right.
            default:
                vedud.Object.Position = new Vector3(place + outside, 0);
                yield return vedud.MoveTo(place, 0.6f).Eased(Ease.OutBack);
                break;
        }
    }

    Story Popout()
    {
        yield return vedud.MoveTo(Place + outside, 0.6f).Eased(Ease.InBack);
        // The child may have caught him at the last moment.
        if (!IsCalled)
            Scenes.Unload(Object.Scene.Name);
    }
}
