using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>At each tap the fairy sends a sound of the word to a bud. All in bloom, they give the picture its colours back.</summary>
[Scene("Fairy Sounds"), NeedsLesson]
public sealed partial class FairySounds() : BeatGame("Fairy", Colour.Lilac)
{
    const float Flight = 0.45f;
    const int CallsUntilWords = 4;

    readonly Fairy fairy = new();
    readonly Scroll scroll = new();
    readonly SpriteRenderer mushroom = new(BirchWood.Mushroom);
    readonly SpriteRenderer smallMushroom = new(BirchWood.SmallMushroom);
    readonly List<SoundFlower> flowers = [];
    StageObject trees = null!;
    StageObject meadow = null!;
    int lights;
    int calls;

    private protected override CentralObject Central => fairy;

    protected override IEnumerable<Asset> Needs => [BirchWood.Paper, Willow.Front];

    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(BirchWood.Scenery), BirchWood.Corner).With(Sparkling(Sounds.Tap));
        trees = Put("Trees");
        Put("Scroll", scroll, BirchWood.ScrollPlace + new Vector2(0, 6));
        meadow = Put("Flowers");
        Put("Meadow", new SpriteRenderer(BirchWood.Meadow), BirchWood.Corner);
        Put("Mushroom", mushroom, BirchWood.MushroomPlace).With(Chime());
        Put("Small mushroom", smallMushroom, BirchWood.SmallMushroomPlace).With(Chime());
        Put("Fairy", fairy, BirchWood.FairyWings);
        scroll.Touched += PointToFairy;
    }

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        foreach (var _ in Done.SelectMany(word => word.Parts))
            HangLight(seconds: 0);
        if (Done.Any())
            fairy.Object.Position = new Vector3(BirchWood.FairyPlace, 0);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();

        foreach (var (number, word) in WordsDue)
        {
            scroll.Show(word.Wanted.Image);
            yield return scroll.Hang(isDown: true);
            yield return Grow(word);
            if (number == 0)
                yield return BringFairy();
            Sounds.MagicSparkles.Play();
            var whim = WhimFor(number);
            Begin(number, whim.Begin());
            yield return AskForTaps(SendLights(whim));
            yield return Guide.Finishes();
            yield return Wait.For(whim.Wonder());
            yield return Wait.For(GiveColours(word));
            yield return Wait.For(whim.End());
            Sounds.PopOut.Play();
            flowers.ForEach(flower => flower.Wither());
            yield return scroll.Hang(isDown: false);
        }

        yield return Wait.For(SayGoodbye());
        Finish();
    }

    static Toy Chime() => new(() => Sounds.Drum.Play());

    Tween BringFairy()
    {
        Sounds.PopIn.Play();
        return fairy.FlyTo(BirchWood.FairyPlace, 1.2f).Then(() => fairy.LookAt(BirchWood.ScrollPlace));
    }

    Beat Grow(Question word)
    {
        flowers.Clear();
        foreach (var (i, sound) in word.Parts.Index())
            flowers.Add(
                meadow.Put(
                    "Flower",
                    new SoundFlower(sound, Lesson.Colours.OfPart(i)),
                    BirchWood.BudPlace(i, word.Parts.Count)
                )
            );
        return Wait.All([.. flowers.Select((flower, i) => flower.Grow(after: i * 0.12f))]);
    }

    Story SendLights(Whim whim)
    {
        foreach (var (i, flower) in flowers.Index())
        {
            if (HasCounted(i))
            {
                flower.Open();
                continue;
            }
            yield return NextTap();
            CountTap(i, flowers.Count);
            whim.SendSound((i + 1f) / flowers.Count);
            yield return SendLight(fairy.Wand, flower.Object.Position.AsVector2());
            flower.Open();
            yield return flower.Say();
        }
    }

    // They sound once more in a row. Then their lights rise to the picture, and from there into the trees.
    Story GiveColours(Question word)
    {
        foreach (var flower in flowers)
            yield return flower.Say();
        Sounds.BallsMerge.Play();
        yield return Wait.All([
            .. flowers.Select(flower => SendLight(flower.Object.Position.AsVector2(), BirchWood.ScrollPlace)),
        ]);
        Sounds.HarpWin.Play();
        Particles.Burst(ParticleKind.Stars, BirchWood.ScrollPlace);
        fairy.Flutter();
        foreach (var _ in flowers)
            HangLight();
        yield return Wait.All(scroll.GiveColours(), word.Wanted.Audio.PlayCurriculum().AsDelay());
    }

    Story SayGoodbye()
    {
        Sounds.BGM.FadeOut(0.5f);
        Sounds.Victory.Play();
        yield return Wait.For(BringBackPictures());
        fairy.Flutter();
        yield return Say(Sounds.Outro);
        yield return Guide.Say(Moment.Done);
        Sounds.Ending.Play();
        yield return Wait.For(RideAway());
    }

    // A touch of her wand, and the mushroom is a pony. The small one runs after it.
    Story RideAway()
    {
        yield return fairy.FlyTo(BirchWood.FairyPlace, 1);
        yield return SendLight(fairy.Wand, BirchWood.MushroomPlace + Vector2.UnitY);
        Particles.Burst(ParticleKind.Stars, BirchWood.MushroomPlace + Vector2.UnitY);
        yield return mushroom.ShakeTurn(6, 0.6f);
        fairy.Object.SetParent(mushroom.Object);
        foreach (var (i, mount) in new[] { mushroom, smallMushroom }.Index())
            mount.StartRoutine(HopAway(mount, after: i * 0.5f));
        yield return Wait.Seconds(3.7f);
    }

    static Story HopAway(SpriteRenderer mount, float after)
    {
        yield return Wait.Seconds(after);
        while (mount.Object.Position.X < BirchWood.OutOfSight)
        {
            yield return mount.ScaleTo(new Vector2(1.15f, 0.72f), 0.14f).Eased(Ease.OutQuad);
            Sounds.Boing.Play();
            mount.ScaleTo(1, 0.2f).Eased(Ease.OutBack);
            yield return mount.JumpTo(mount.Object.Position.AsVector2() + new Vector2(3, 0), 1.5f, 0.5f);
        }
    }

    // She flies from one to the next, and each says its word.
    Story BringBackPictures()
    {
        foreach (var (i, word) in Words.Index())
        {
            var place = BirchWood.KeepsakePlace(i, Words.Count);
            var picture = trees.Put("Keepsake", new SpriteRenderer(BirchWood.Keepsake), place + new Vector2(0, 6));
            picture.With(new Toy(() => word.Wanted.Audio.PlayAside()) { Swings = true });
            picture
                .Object.Put("Word", new Springy(), BirchWood.KeepsakeMiddle)
                .Object.PutPicture(word.Wanted.Image, 1.7f);
            Sounds.SpinIn.Play();
            yield return Wait.All(
                picture.MoveYTo(place.Y, 0.6f).Eased(Ease.OutBack),
                fairy.FlyTo(BirchWood.Below(place), 0.6f)
            );
            Particles.Burst(ParticleKind.Stars, place + BirchWood.KeepsakeMiddle);
            yield return word.Wanted.Audio.PlayCurriculum().AsDelay();
        }
    }

    Tween SendLight(Vector2 from, Vector2 to)
    {
        Sounds.WipeOff.Play();
        var light = Put("Light", new SpriteRenderer(BirchWood.Light) { Order = 1 }, from);
        light.Object.Add(new Trail(0.2f, seconds: 0.4f) { Colour = Colour.Marigold });
        return light.JumpTo(to, 1, Flight).Then(light.Object.Destroy);
    }

    void HangLight(float seconds = 1.2f)
    {
        var light = trees.Put("Light", new SpriteRenderer(BirchWood.Light), BirchWood.ScrollPlace).With(Chime());
        light.JumpTo(BirchWood.LightPlace(lights++), 1, seconds);
    }

    // Whoever goes on touching the scroll has heard what she says.
    void PointToFairy()
    {
        if (!fairy.IsAwaited || Ducking.IsAnyoneHeard())
            return;
        if (calls++ % CallsUntilWords == 0)
            fairy.Call();
        else
            fairy.Flutter();
    }
}
