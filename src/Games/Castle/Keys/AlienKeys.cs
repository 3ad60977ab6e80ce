using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>
/// A saucer cannot take off: three patterns have come apart. The child looks and listens, puts each in order from memory,
/// and starts the ship, which hops from planet to planet. Whoever lives there comes along.
/// </summary>
[Scene("Alien Keys"), NeedsLesson]
[Habits(Habit.AsksTogether)]
public sealed partial class AlienKeys() : MiniGame(new AudioDB<Sounds>(), Colour.Plum)
{
    const int Patterns = 3;

    // However the ship shakes, nobody sees past the edge of its picture.
    const float SizeForShaking = Camera.UsualSize - 0.22f;

    static readonly Sounds[] praises = [Sounds.panelComplete1, Sounds.panelComplete2, Sounds.panelComplete3];

    readonly Actor captain = new(MartianPuppet.Captain) { Order = 6 };
    readonly Actor mate = new(MartianPuppet.All[1]) { Order = 6 };
    readonly SpriteRenderer planet = new(Cockpit.Planets[0]) { Order = 1 };
    readonly SpriteRenderer neighbour = new(Cockpit.Neighbour) { Order = 1 };
    readonly SpriteRenderer lamps = new(Cockpit.Lamps[0]) { Order = 8 };
    readonly LetterColours colours = new();
    readonly List<Panel> panels = [];
    readonly List<SpriteRenderer> passengers = [];
    SpriteRenderer? dweller;
    Toy starter = null!;
    Camera view = null!;
    Panel? chosen;
    bool isChoosing;
    bool isStarted;

    /// <summary>Each pattern is a question.</summary>
    public override IEnumerable<Question> Taught => panels.Select(panel => panel.Pattern);

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    // Two may begin alike.
    protected override string NameOf(Question question) => Describe(question);

    protected override string Describe(Question question) => string.Join(',', question.Parts.Select(item => item.Text));

    protected override int PlaceInReport(Question question) => panels.IndexOf(chosen!);

    // Who only practises cannot put a piece into the wrong place.
    bool IsPractice => Lesson.Game.GameFunction.Equals("P");

    protected override float? Share(Question question) => IsPractice ? null : ShareOf(question.Parts.Count);

    protected override IEnumerable<Asset> Needs => [Cockpit.Sheet, MartianPuppet.Captain];

    protected override void Cast()
    {
        view = Put("Camera", new Camera { Size = SizeForShaking });
        view.Object.Tag = Camera.MainTag;
        Put("Space", new SpriteRenderer(Cockpit.Space), Cockpit.Corner).With(Sparkling(Sounds.keyTap));
        Put("Planet", planet, Cockpit.PlanetPlace);
        Put("Neighbour", neighbour, Cockpit.NeighbourPlace);
        Put("Wall", new SpriteRenderer(Cockpit.Wall) { Order = 4 }, Cockpit.Corner);
        Put("Captain", captain.SpeaksAs("Zeff"), Cockpit.Captain).Sized(1.36f).With(new Toy(Beep));
        Put("Mate", mate, Cockpit.Mate).Sized(1.3f).With(new Toy(() => Hop(mate)));
        Put("Desk", new SpriteRenderer(Cockpit.Desk) { Order = 7 }, Cockpit.Corner);
        Put("Lamps", lamps, Cockpit.LampPlace).With(starter = new Toy(PressStart));
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        foreach (var (pattern, place) in PatternsOf(lesson).Zip(Cockpit.Panels))
        {
            panels.Add(Put("Panel", new Panel(new Question(pattern[0], pattern, [])), place));
            panels[^1].Touched += Choose;
        }
        foreach (var (number, known) in Done.Index())
        {
            panels.Find(panel => panel.Pattern == known)!.Finish();
            lamps.Sprite = Cockpit.Lamps[number + 1];
            TakeAboard();
            // After the last one it flies home.
            if (number + 1 < panels.Count)
                LandOn(number + 1);
        }
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();
        // Who has chosen the next star already has its board before it.
        if (Done is [_, ..] && !HasDone(Choosing))
            CountLamps(Done.Count);
        else if (!HasBegun)
            using (InputController.Disabled)
                yield return Wait.For(FailToStart());

        for (var done = Done.Count; done < panels.Count; done++)
        {
            yield return Wait.For(ChoosePanel());
            Begin(chosen!.Pattern);
            yield return Wait.For(Rebuild(chosen, done));
            if (done == 0)
                Analytics.RecordTapsForScreen1();
            using (InputController.Disabled)
                yield return Wait.For(Light(done));
            yield return Wait.For(LetStart(done + 1));
        }

        Complete();
        yield return Wait.For(FlyHome());
        Finish();
    }

    /// <summary>Runs of numbers are patterns already. Single pictures are dealt out in turn.</summary>
    static IEnumerable<List<Item>> PatternsOf(Lesson lesson) =>
        lesson.Questions.All(question => question.Parts.Count > 1)
            ? lesson.Questions.Take(Patterns).Select(question => question.Parts.ToList())
            : Enumerable
                .Range(0, Patterns)
                .Select(pattern => lesson.Wanted.Where((_, i) => i % Patterns == pattern).ToList())
                .Where(pattern => pattern.Count > 0);

    // It hops, the higher the more lamps are lit, and plops down: with a lamp, on the next planet. Whoever is inside goes
    // on flying for a moment.
    Story TryToStart(int lit)
    {
        const float seconds = 1.4f;
        var height = 1.1f + 0.9f * lit;
        TakeAboard();
        Sounds.UFOLiftOffFail.Play();
        captain.Play("wave");
        view.Shake(0.08f, seconds, vibrato: 16);
        yield return planet.MoveBy(new Vector2(0, -height), seconds).Eased(Ease.OutQuad);
        foreach (var alien in new[] { captain, mate })
            alien.JumpUp(0.6f * height, 0.7f);
        if (lit > 0)
        {
            yield return planet.MoveBy(new Vector2(0, -4), 0.5f).Eased(Ease.InQuad);
            LandOn(lit);
        }
        yield return planet.MoveTo(Cockpit.PlanetPlace, 0.4f).Eased(Ease.InQuad);
        view.Shake(0.2f, 0.5f, vibrato: 12);
        yield return Wait.Seconds(0.3f);
    }

    // Each planet has somebody who would like to come along.
    void LandOn(int number)
    {
        planet.Sprite = Cockpit.Planets[number];
        dweller = planet
            .Object.Put("Dweller", new SpriteRenderer(Cockpit.Dwellers[number - 1]) { Order = 2 }, Cockpit.OnPlanet)
            .With(new Toy(() => Sounds.mew.Play()));
    }

    void TakeAboard()
    {
        if (dweller is not { } passenger)
            return;
        dweller = null;
        Sounds.mew.Play();
        passenger.Object.SetParent(null);
        passenger.Order = 9;
        passenger.JumpTo(Cockpit.OnDesk[passengers.Count], 1.8f, 0.8f).Eased(Ease.Linear);
        passengers.Add(passenger);
    }

    Story FailToStart()
    {
        yield return Wait.For(TryToStart(lit: 0));
        captain.Play("puzzled");
        mate.Play("puzzled");
        yield return Wait.Seconds(0.8f);
        Sounds.popup.Play();
        yield return Say(Sounds.conductorIntro1);
        Sounds.TransitionStartToSpaceship.Play();
        Sounds.bulbIntro.Play();
        lamps.PunchScale(0.2f, 0.6f, vibrato: 5);
        yield return Wait.Seconds(0.6f);
        Say(Sounds.conductorIntro2);
    }

    string Choosing => $"Panel {Done.Count}";

    Story ChoosePanel()
    {
        chosen = HasDone(Choosing) ? panels[int.Parse(Recall(Choosing))] : null;
        if (chosen != null)
            yield break;
        (isChoosing, Guide.IsHeldBack) = (true, true);
        foreach (var panel in panels)
            panel.Role = panel.IsDone ? CueRole.Toy : CueRole.Wanted;
        yield return Offer(Wait.Until(() => chosen != null), ShowPanels);
        Guide.IsHeldBack = false;
        panels.ForEach(panel => panel.Role = CueRole.Toy);
    }

    void Choose(Panel panel)
    {
        Sounds.chestTap.Play();
        panel.Pulse();
        if (!isChoosing || panel.IsDone)
            return;
        FallSilent();
        isChoosing = false;
        chosen = panel;
        Note(Choosing, $"{panels.IndexOf(panel)}");
    }

    void Beep()
    {
        captain.Play("joy");
        if (isChoosing && !Ducking.IsAnyoneHeard())
            Say(Sounds.conductorTap);
        else
            Sounds.conductorJump.Play();
    }

    static void Hop(Actor alien)
    {
        Sounds.conductorJump.Play();
        alien.Play("joy");
    }

    Routine ShowPanels() => StartRoutine(ShowingPanels());

    Story ShowingPanels()
    {
        Say(Sounds.blinkingStar);
        Sounds.RedFlashingLight.Play();
        foreach (var panel in panels.Where(panel => isChoosing && !panel.IsDone))
        {
            Sounds.ChestScaleUp.Play();
            panel.Pulse();
            yield return Wait.Seconds(0.5f);
        }
        Sounds.RedFlashingLight.Stop();
        if (isChoosing)
            yield return Hand.Tap(panels.Find(panel => !panel.IsDone)!);
    }

    Story Light(int done)
    {
        Sounds.panelClose.Play();
        chosen!.Finish();
        yield return chosen.Slide(isOpen: false);
        Sounds.bulbLightUp.Play();
        lamps.Sprite = Cockpit.Lamps[done + 1];
        lamps.PunchScale(0.25f, 0.7f, vibrato: 4);
        Particles.Burst(ParticleKind.Sparkles, Cockpit.LampPlace);
        Sounds.conductorJump.Play();
        mate.Play("joy");
        yield return captain.Play("joy");
    }

    // The lamps are its starter. Each hop is higher than the last, and after the third lamp it comes down no more.
    Story LetStart(int lit)
    {
        isStarted = false;
        if (lit == 1)
            Guide.Say(Moment.Paint);
        else if (lit == panels.Count)
            CountLamps(lit);
        Guide.Phase = Moment.Paint;
        starter.Role = CueRole.Wanted;
        var pulse = lamps.ScaleTo(1.15f, 0.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Offer(Wait.Until(() => isStarted), () => Hand.Tap(lamps));
        Guide.Phase = Moment.Task;
        starter.Role = CueRole.Toy;
        pulse.Complete();
        lamps.ScaleTo(1, 0.2f);
        if (lit == panels.Count)
            yield break;
        using (InputController.Disabled)
            yield return Wait.For(TryToStart(lit));
        CountLamps(lit);
    }

    void CountLamps(int lit) => Say(praises[lit - 1 + praises.Length - panels.Count]);

    void PressStart()
    {
        Sounds.bulbLightUp.Play();
        isStarted = true;
    }

    // Nothing has any weight any more: the crew floats, and all pieces of all patterns dance round it.
    Story FlyHome()
    {
        using (InputController.Disabled)
        {
            TakeAboard();
            Sounds.bulbVictory.Play();
            Sounds.BGM.FadeOut(1);
            yield return Say(Sounds.conductorOutro, insteadOf: Moment.Right);
            Sounds.victory.Play();
            Sounds.TransitionWin.Play();
            Sounds.UFOLiftOffSuccess.Play();
            view.Shake(0.1f, 1.4f, vibrato: 18);
            neighbour.MoveBy(new Vector2(0, -6), 5).Eased(Ease.InQuad);
            planet.ScaleTo(0.5f, 4).Eased(Ease.InOutSine);
            planet.MoveBy(new Vector2(1, -5.5f), 4).Eased(Ease.InQuad);
            foreach (var (alien, lean) in new[] { (captain, -24f), (mate, 24f) })
            {
                alien.Play("wave");
                alien.Order = 40;
                alien.TurnTo(lean, 3).Eased(Ease.InOutSine);
                alien.MoveBy(new Vector2(-lean / 9, 2.6f), 3.4f).Eased(Ease.InOutSine);
            }
            foreach (var (i, passenger) in passengers.Index())
            {
                passenger.Order = 41;
                passenger.TurnTo(i == 0 ? 34 : -34, 3).Eased(Ease.InOutSine);
                passenger.MoveBy(new Vector2(i == 0 ? 2.4f : -2.4f, 3.4f), 4).Eased(Ease.InOutSine);
            }
            yield return Wait.For(OpenAll());
        }
        yield return Wait.Seconds(4);
        captain.Play("joy");
        yield return mate.Play("joy");
    }

    Story OpenAll()
    {
        const float seconds = 12;
        var count = panels.Sum(panel => panel.Pattern.Parts.Count);
        var number = 0;
        foreach (var panel in panels)
        {
            Sounds.panelOpen.Play();
            panel.Slide(isOpen: true);
            foreach (var item in panel.Pattern.Parts)
            {
                var from = panel.Object.Position.AsVector2();
                var start = number++ * MathF.Tau / count;
                var card = Put("Card", new Card(item, Cockpit.Card, InkOf(item), colours, from) { Draggable = false });
                card.Object.Position = new Vector3(from, 0);
                card.TurnBy(number % 2 == 0 ? 300 : -300, seconds).Eased(Ease.Linear);
                Tween.Over(card, seconds, share => Drift(card, from, start, share)).Eased(Ease.Linear);
                yield return Wait.Seconds(0.16f);
            }
        }

        // Out of its panel in a bow, and then round and round.
        static void Drift(Card card, Vector2 from, float start, float share) =>
            card.Object.Position = new Vector3(
                Vector2.Lerp(from, Cockpit.Round(start + share * MathF.Tau), Ease.OutSine.At(Math.Min(1, share * 7))),
                0
            );
    }
}
