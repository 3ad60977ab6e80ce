using Corvanta.PerfectTracingTool;
using Sounds = Corvanta.Games.Magic.Tracing.WordTraceAudioDB;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>
/// A street of pale signs. The child chooses one after another and paints its word with a roller, until night falls and
/// all the words shine.
/// </summary>
[Scene("Canopy Trace Cities")]
sealed class CityTrace()
    : TracingGame(
        new AudioDB<Sounds>("City"),
        Colour.Teal,
        new PerfectTracingMain(look, Street.Sheetful),
        "WordTraceResourceData.City"
    )
{
    const float Beat = 0.42f;
    const float Stretch = 0.06f;
    const float MostApart = 3.2f;
    const float LongestRow = 9;

    static readonly TracingAssets look = new()
    {
        Marker = () => new SpriteRenderer(Street.Roller),
        Blast = ParticleKind.Splash with { Burst = 8, Colours = [Colour.Coral, Colour.Rose] },
        LargestSize = 4.6f,
    };
    static readonly Rgba dusk = "#8F8FC4";

    readonly Actor pinsel = new(Pinsel.Puppet) { HasShadow = false, Order = 1 };
    readonly Cradle cradle = new();
    readonly SpriteRenderer night = new(Street.Night);
    readonly SpriteRenderer billboard = new(Street.Billboard);
    readonly List<SpriteRenderer> town = [new(Street.Towers), new(Street.Houses), new(Street.Road) { Order = 3 }];
    readonly SpriteRenderer windows = new(Street.LitWindows) { IsLit = false, Enabled = false };
    readonly List<Car> cars = [];
    readonly List<Sign> signs = [];
    readonly List<Guest> guests = [];
    Sign? chosen;

    List<Sign> Pale => signs.FindAll(sign => !sign.IsPainted);

    protected override Actor Companion => pinsel;

    protected override IEnumerable<Asset> Needs => [Street.Sheet, Pinsel.Puppet, .. base.Needs];

    protected override void Cast()
    {
        Put("Day", new SpriteRenderer(Street.Day), Street.Corner).With(Sparkling(Sounds.Tap));
        Put("Night", night, Street.Corner + new Vector2(0, Screen.Height / Screen.PixelsPerUnit));
        foreach (var hook in Street.CloudHooks)
            Put("Cloud", new SpriteRenderer(Street.Cloud), hook)
                .With(new Toy(() => Sounds.PopOut.Play()) { Swings = true });
        town.ForEach(layer => Put(layer.Sprite!.Name, layer, Street.Corner));
        Put("Lit windows", windows, Street.Corner);
        Put("Billboard", billboard, Street.BillboardFoot).With(new SortingGroup { Order = 2 });
        billboard.Object.Put("Lamps", new SpriteRenderer(Street.Lamps));
        billboard.Object.Put("Tracing", Tracing, Street.BillboardMiddle).Group.Order = 1;
        billboard.Object.LocalScale = new Vector3(1, 0, 1);
        Put("Cradle", cradle, Street.CradlePlace);
        cradle.Object.Put("Pinsel", pinsel.SpeaksAs("Pinsel")).Sized(0.92f);
        cars.Add(Put("Taxi", new Car(Street.Cars[0], 0.42f, 0.7f), new Vector2(-6, Street.Lane)));
        cars.Add(Put("Bus", new Car(Street.Cars[1], 0.58f, 0.7f), new Vector2(2.8f, Street.Lane)));
        cars.Add(Put("Van", new Car(Street.Cars[2], 0.42f, 0.7f), new Vector2(6.4f, Street.Lane)));
    }

    protected override TraceWord Read(Question question) => TraceWord.Of(question with { Parts = [] });

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        PutUpSigns();
        foreach (var word in WordsDone)
        {
            signs.Find(sign => sign.Word == word)!.Paint();
            PutGuest(word);
            TakeAlongLast();
        }
    }

    protected override Story Play()
    {
        Tracing.PlaysLetterSounds = false;
        Tracing.HasCloseUps = true;
        Tracing.ThisWordIsCompleted += ShowGuest;
        Sounds.Main.Play();
        yield return Enter();
        yield return cradle.WindUp();
        if (!HasBegun)
            Say(Sounds.Intro, insteadOf: Moment.Task);
        while (Pale is [_, ..] pale)
        {
            yield return Wait.For(ChooseFrom(pale));
            yield return Wait.For(PaintWord(chosen!));
            pinsel.Play("cheer");
            if (pale.Count > 1)
                Say(Sounds.Trace_Next);
        }
        yield return Wait.For(LightUp());
        Finish();
    }

    // As many as there are places for.
    void PutUpSigns()
    {
        foreach (var (i, (word, place)) in Words.Zip(Street.SignFeet).Index())
            signs.Add(Put("Sign", new Sign(word, Street.Signs[i]), place));
    }

    Story ChooseFrom(List<Sign> pale)
    {
        (chosen, Guide.Phase) = (null, Moment.Task);
        pale.ForEach(sign => sign.Chosen = () => chosen = sign);
        var choice = Wait.Any([.. pale.Select(sign => sign.Tap()), Wait.Until(() => chosen != null)]);
        yield return Offer(choice, () => StartRoutine(PopInTurn(pale)), () => Hand.Tap(pale[0]));
        pale.ForEach(sign => sign.Chosen = null);
    }

    Story PopInTurn(List<Sign> pale)
    {
        foreach (var sign in pale.TakeWhile(_ => chosen == null))
        {
            sign.Beckon();
            yield return Wait.Seconds(0.8f);
        }
    }

    Story PaintWord(Sign sign)
    {
        Sounds.ZoomIn.Play();
        yield return billboard.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
        Guide.Note(Moment.Paint);
        if (!HasBegun)
            Say(Sounds.Instruct1);
        yield return Wait.For(Trace(sign.Word));

        yield return Tracing.DisappearAllLetter();
        TakeAlongLast();
        Sounds.ZoomOut.Play();
        yield return billboard.ScaleTo(new Vector2(1, 0), 0.4f).Eased(Ease.InBack);
        Tracing.ClearTraceLetters();
        Sounds.MagicFly.Play();
        sign.Paint();
        Particles.Burst(ParticleKind.Stars, sign.Object.Position.AsVector2() + Street.SignMiddle);
        Applaud(words: signs.Count - Pale.Count);
        yield return Wait.Seconds(0.6f);
    }

    // While the word is heard, what it means looks over the edge.
    void ShowGuest()
    {
        Sounds.PopIn.Play();
        PutGuest(chosen!.Word);
        guests[^1].Object.LocalScale = Vector3.UnitZ;
        guests[^1].ScaleTo(0.8f, 0.4f).Eased(Ease.OutBack);
    }

    void PutGuest(TraceWord word) => guests.Add(Put("Guest", new Guest(word.Shown), Street.OnBillboard));

    void TakeAlongLast() =>
        cars.Where(car => !car.IsTaken).MinBy(car => Math.Abs(car.Object.Position.X))?.TakeAlong(guests[^1]);

    // The traffic hops, once for each word that is bright.
    void Applaud(int words)
    {
        foreach (var (i, car) in cars.Index())
            Tween.Rest(car, 0.12f * i).Then(() => car.Hop(words));
    }

    // Night comes down from above, and one lamp after another goes on.
    Story LightUp()
    {
        Complete();
        yield return Say(Sounds.Outro, insteadOf: Moment.Right);
        Sounds.Main.FadeOut(0.5f);
        Sounds.Victory.Play();
        town.ForEach(layer => layer.TintTo(dusk, 2));
        yield return night.MoveTo(Street.Corner, 2).Eased(Ease.InOutSine);
        Sounds.BoardScale.Play();
        windows.Enabled = true;
        yield return Say(Sounds.Outro2);
        yield return Wait.For(GoOnStage());
        pinsel.Play("cheer");
        LetTheTownDance();
        yield return Wait.Seconds(4);
    }

    // Who has driven round the town all evening has a show of its own now, with its name in lights.
    Story GoOnStage()
    {
        Sounds.ZoomIn.Play();
        yield return billboard.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
        var name = billboard.Object.Put("Name", new TextRenderer("", 3) { Order = 1 }, Street.BillboardMiddle);
        // Two words that stand close together are read as one.
        var apart = Math.Min(MostApart, LongestRow / guests.Count);
        foreach (var (i, guest) in guests.Index())
        {
            guest.Object.SetParent(null);
            yield return guest.HopTo(
                Street.OnBillboard + new Vector2(apart * (i - (guests.Count - 1) / 2f), 0),
                Math.Min(0.8f, 0.3f * apart),
                height: 3
            );
            name.Text = guest.Word.Text;
            Particles.Burst(ParticleKind.Confetti, guest.Object.Position.AsVector2());
            signs.Find(sign => sign.Word.Shown == guest.Word)!.Shine();
            yield return name.DoAudioHighlight(guest.Word.Audio, name, Colour.Teal, Colour.Cream);
            guest.Object.JumpUp(0.35f, Beat).Forever();
            yield return Wait.Seconds(0.5f);
        }
    }

    // Houses and towers take turns to stretch, from their feet. What stands on the roofs rides along.
    void LetTheTownDance()
    {
        var height = Screen.Height / Screen.PixelsPerUnit;
        foreach (var (layer, after) in new[] { (town[0], Beat), (town[1], 0), (windows, 0) })
        {
            Sway(layer.ScaleYTo(1 + Stretch, Beat), after);
            Sway(layer.MoveBy(new Vector2(0, Stretch * height), Beat), after);
        }
        foreach (var sign in signs)
            Sway(sign.MoveBy(new Vector2(0, Stretch * (sign.Object.Position.Y + height / 2)), Beat), after: 0);

        static void Sway(Tween tween, float after) => tween.Eased(Ease.InOutSine).ThereAndBack().Forever().After(after);
    }
}
