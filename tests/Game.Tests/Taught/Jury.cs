namespace Corvanta.Game.Tests;

/// <summary>
/// All who judge a play. They take their seats when its scene has opened, and stay to its end:
/// <c>new Jury(game, Temper.Clever)</c>, and at last <see cref="AssertContent"/>. Whoever can read and count sits there
/// anyway (<see cref="Attendance"/>).
/// </summary>
sealed class Jury
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 10;

    readonly GameRehearsal game;
    readonly Temper child;
    readonly string play;
    readonly List<string> stuck = [];
    readonly Company company;
    readonly Pointing pointing = new();
    readonly Wear wear = new();

    // None in a room.
    readonly PlayedGame? played;
    readonly Lesson? lesson;
    bool isHeard;

    public Jury(GameRehearsal game, Temper child)
    {
        (this.game, this.child, played) = (game, child, Find.First<PlayedGame>());
        play = $"{Scenes.Active.Name}, {child} child, seed {Theatre.Current.Options.Seed}";
        company = new Company(played?.Guide);
        lesson = played != null && EveryChildTests.IsTaught(played.OpenedAs) ? new Lesson(played, child) : null;
        if (lesson != null)
            played!.Answered += lesson.NoteAnswer;
        // Before the game hears of a press, and after all that it does in a frame.
        Theatre.Current.On(FrameStage.Tasks, () => lesson?.NoteTouch());
        if (child == Temper.Hammering)
            Theatre.Current.On(FrameStage.Tasks, wear.Look);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);
    }

    /// <summary>A child that gets stuck is a fault like any other.</summary>
    public void Watch(Action play)
    {
        try
        {
            play();
        }
        catch (TimeoutException trouble)
        {
            stuck.Add(trouble.Message);
        }
    }

    /// <summary>At the end: nobody has anything to complain of, or each fault has the name of who has noticed it.</summary>
    /// <param name="mistakes">Those that the child was told to make.</param>
    /// <param name="isWhole">The play had neither begun before, nor was it broken off.</param>
    public void AssertContent(Mistakes? mistakes = null, bool isWhole = true)
    {
        var faults = Faults(mistakes, isWhole);
        Assert.True(faults.Count == 0, string.Join('\n', faults.Prepend($"{play}:")));
    }

    /// <inheritdoc cref="AssertContent"/>
    public List<string> Faults(Mistakes? mistakes = null, bool isWhole = true)
    {
        List<string> log = [.. game.Show.Take(Severity.Info)];
        List<(string Judge, IEnumerable<string> Faults)> all =
        [
            ("Stuck", stuck),
            // Who asks about everything, or thinks, is not waiting for help.
            (nameof(Company), child is Temper.Curious or Temper.Thinking ? [] : company.Faults),
            (nameof(Pointing), pointing.Faults),
            (nameof(Wear), wear.Faults),
            (nameof(Welcome), child == Temper.Watching && played != null ? Welcome.Faults(log) : []),
            // Whoever hammers on several things may be told the same by each, and who asks everything twice hears it twice.
            (
                "Repeated",
                child switch
                {
                    Temper.Hammering => Sentences.BegunAnew(log),
                    Temper.Curious => [],
                    Temper.Stubborn => Sentences.RepeatedSoon(log),
                    _ => Sentences.Repeated(log),
                }
            ),
            ("Log", game.Show.Take(Severity.Error).Concat(game.Show.Take(Severity.Warning))),
            .. lesson?.Faults(log, mistakes, isWhole) ?? [],
        ];
        return [.. all.SelectMany(each => each.Faults.Distinct().Select(fault => $"{each.Judge}: {fault}"))];
    }

    void Look()
    {
        if (played is { IsLeaving: true } or { IsDestroyed: true })
            return;
        lesson?.Look();
        // The shortest sounds last only a few frames.
        isHeard |= lesson is { IsHeard: true } || Ducking.IsAnyoneHeard();
        if (Clock.Frame % FramesBetweenLooks != 0)
            return;
        pointing.Look();
        company.Look(isHeard, FramesBetweenLooks * Clock.UnscaledDelta);
        isHeard = false;
    }

    /// <summary>Those who know what is to be learned. Some come only for a child to whom they have something to say.</summary>
    sealed class Lesson(PlayedGame game, Temper child)
    {
        readonly List<Question> questions = [.. game.Taught];
        readonly Sentences sentences = new(game.Guide);
        readonly Order order = new(game);

        // Only who waits is told all there is to be known.
        readonly Teaching teaching = new(game, [.. game.Taught], game is Zadarid.InGame, looks: child == Temper.Quiet);
        readonly Deeds? deeds =
            child == Temper.Quiet && game is MiniGame newer
                ? new(
                    () => newer.Analytics.SessionAnalytics.QuestionInteractionCount,
                    () => game.Guide.Phase == Moment.Play
                )
                : null;
        readonly ForeignWords? words = child is Temper.Clumsy or Temper.Guessing ? new(game) : null;
        readonly Errors errors = new(game);
        readonly Helping helping = new(game.Hand);
        readonly Guidance guidance = new(game);
        readonly Leftovers leftovers = new(game);
        readonly Sights sights = new(game);
        readonly HashSet<Question> shown = [];
        readonly double beganAt = Clock.Time;
        double endedAt;

        public bool IsHeard => teaching.IsHeard;

        // Before it does the right thing.
        bool TouchesAll => child is Temper.Curious or Temper.Hammering;

        // It does the right thing at once, or has listened before.
        bool IsFaultless =>
            !game.Has(Habit.IsSteered)
            && !(TouchesAll && game.Has(Habit.CountsAlong))
            && (child == Temper.Prompt || TouchesAll && !game.Has(Habit.SetsOff));

        public void NoteTouch()
        {
            errors.NoteTouch();
            // Once all is answered, a sponge may meet something that speaks, or nothing.
            if (game.AskedNow != null)
                deeds?.Watch();
        }

        public void Look()
        {
            endedAt = Clock.Time;
            teaching.Look();
            deeds?.Note(teaching.IsHeard);
            words?.Look();
            sentences.Listen();
            order.Listen();
            errors.Look();
            helping.Look();
            guidance.Look();
            leftovers.Look();
            if (child == Temper.Thinking && Clock.Frame % Clock.FramesPerSecond == 0)
                sights.Look();
        }

        public void NoteAnswer(Question question, float? share)
        {
            // Who is right at once needs no help.
            if (game.WasShown && child is not (Temper.Clever or Temper.Prompt))
                shown.Add(question);
        }

        public List<(string, IEnumerable<string>)> Faults(List<string> log, Mistakes? mistakes, bool isWhole)
        {
            var records = new Records(game, questions, shown, Answer.AllOf(game, questions), endedAt - beganAt);
            var isAllKnown = IsFaultless && !(TouchesAll && game.Has(Habit.RunsPast));
            return
            [
                (nameof(Teaching), isWhole && child == Temper.Quiet ? teaching.Faults() : []),
                (nameof(Deeds), isWhole ? deeds?.Faults() ?? [] : []),
                (nameof(ForeignWords), words?.Faults(log, isWaitedFor: child != Temper.Guessing) ?? []),
                // Whoever touches something has no time for them, and who only watches is hurried through the play.
                (nameof(Sentences), child == Temper.Quiet ? sentences.Faults : []),
                (nameof(Order), order.Faults),
                (nameof(Credit), isWhole && child == Temper.Watching ? Credit.Faults(log) : []),
                (nameof(Errors), IsFaultless ? errors.Faults : []),
                (nameof(Helping), child == Temper.Thinking ? helping.Faults : []),
                (nameof(Guidance), guidance.Faults),
                (nameof(Sights), sights.Faults),
                (nameof(Leftovers), isWhole ? [] : leftovers.Faults),
                (nameof(Mistakes), mistakes?.Faults ?? []),
                (nameof(Records), isWhole ? records.Faults(child, isAllKnown, mistakes) : []),
                (
                    nameof(Steps),
                    game is Zadarid.InGame && (isWhole || Zadarid.InGame.IsWon) ? Steps.Faults(game, questions) : []
                ),
            ];
        }
    }
}
