namespace Corvanta.Accounts;

/// <summary>The birds on the bough, who sing in turn, and Pellix, who conducts them from his stump.</summary>
sealed class DawnChorus : Component
{
    static readonly SoundClip wings = SoundClip.At("Effects/paper-wings.ogg");
    static readonly Vector2 stump = Canvas.Spot(WelcomeScenery.Stump.X, WelcomeScenery.Stump.Y);
    static readonly Vector2 aside = Canvas.Spot(400, 1130);

    readonly SoundSource sound = new() { Group = Mixer.Effects };
    readonly List<(Songbird Home, Chorister Bird)> birds = [];
    readonly Actor pellix;
    bool isGathered;

    DawnChorus(StageObject place)
    {
        place.Add(sound);
        foreach (var bird in WelcomeScenery.Chorus)
            birds.Add((bird, Chorister.Put(place, bird, Sky(bird), sound)));
        pellix = place.PutActor(Pellix.Front, stump, 1.1f).SpeaksAs("Pellix");
        pellix.Pin("armR").Put("Baton", new SpriteRenderer(WelcomeScenery.Baton), new(0, -.75f)).Object.LocalAngle = 85;
        var body = pellix.Put(
            "Body",
            new Panel(2, 3.4f),
            new Image { Colour = Rgba.White with { A = 0 } },
            new(0, 1.7f)
        );
        body.Object.Add(new Poke(TicklePellix));
    }

    public static Asset[] Sounds => [wings, Chorister.Chirp];

    public static DawnChorus Put(IPlaced page)
    {
        var place = new StageObject("Chorus", page.Object);
        return place.Add(new DawnChorus(place));
    }

    /// <summary>Who is there already stays.</summary>
    public void FlyIn()
    {
        HopTo(stump);
        if (isGathered)
            return;
        isGathered = true;
        sound.Overlay(wings);
        birds.ForEach(each => each.Bird.Perch(Canvas.Spot(each.Home.Perch.X, each.Home.Perch.Y)));
        StartRoutine(Sing());
    }

    public void FlyOut()
    {
        isGathered = false;
        StopAllRoutines();
        sound.Overlay(wings);
        birds.ForEach(each => each.Bird.Leave(Sky(each.Home)));
    }

    /// <summary>Pellix's baton points that way.</summary>
    public void PointAt(IPlaced sign) => pellix.FacesLeft = sign.Object.Position.X < pellix.Object.Position.X;

    /// <summary>Pellix makes room for a board.</summary>
    public void StepAside()
    {
        HopTo(aside);
        pellix.FacesLeft = false;
        pellix.Gaze = new Vector2(.8f, .3f);
    }

    // The curtain opens on birds who are on their way, and not on an empty bough.
    protected override void OnFirstFrame() => FlyIn();

    static Vector2 Sky(Songbird bird) => Canvas.Spot(bird.Perch.X * 1.5f - 480, -90);

    void HopTo(Vector2 place)
    {
        pellix.Gaze = default;
        Tweens.Of(pellix).Kill();
        if (pellix.Object.LocalPosition.AsVector2() != place)
            pellix.JumpTo(place, height: 120, SlidingPage.Seconds, local: true);
    }

    Story Sing()
    {
        yield return pellix.Play("wave");
        while (true)
        {
            pellix.Play(Chance.Value < .5f ? "cheer" : "point");
            foreach (var (_, bird) in birds)
            {
                bird.Sing();
                yield return Wait.Seconds(.32f);
            }
            yield return Wait.Seconds(1.6f);
        }
    }

    void TicklePellix()
    {
        pellix.Play("hop");
        sound.Overlay(Chorister.Chirp);
    }
}
