using Corvanta.Bootstrap.AppFlow.Controller;
using Corvanta.Bootstrap.Muc;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>Pellix has a parcel for the grown-up: the new version. Its one button leads to the store.</summary>
[Scene(ForceUpdateController.SceneName)]
public sealed class ForceUpdateScene : Storyboard
{
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-rustle-1.ogg");

    readonly SoundSource sound = new();
    Actor pellix = null!;
    Springy parcel = null!;
    Button update = null!;

    protected override IEnumerable<Asset> Needs => [UpdateScenery.Sheet, Pellix.Front, Widget.Kit, chirp, rustle];

    protected override void Cast()
    {
        Put("Meadow", new SpriteRenderer(UpdateScenery.Meadow), Screen.Spot(0, 0));
        parcel = Put("Parcel", new SpriteRenderer(UpdateScenery.Parcel), Screen.Spot(270, 0)).Object.Add(new Springy());
        pellix = Put("Pellix", new Actor(Pellix.Front), Screen.Spot(600, 1090));
        update = Put("Controls", new Canvas())
            .PutTextButton("Update", Canvas.Spot(1290, 712), role: CueRole.GrownUp, sign: Sign.Next, width: 440);

        Object.Add(sound);
        Object.Add(new ForceUpdateView(update.Clicked, pellix, parcel));
        parcel.Object.Add(new Tappable { Tapped = { Shake } });
        pellix.Object.Add(new Tappable { Tapped = { Tickle } });
    }

    protected override Story Play()
    {
        StartRoutine(Beckon());
        yield return update.Click();
        Object.Add(Cue.End());
    }

    Story Beckon()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            parcel.Nudge(14);
            yield return pellix.Play("point");
            yield return Wait.Seconds(5);
        }
    }

    void Shake()
    {
        parcel.Nudge(30);
        sound.Overlay(rustle);
    }

    void Tickle()
    {
        pellix.Play("hop");
        sound.Overlay(chirp);
    }
}
