/*
 * Runs a scene in which a song is copied on a marimba, from the setting of the stage to the
 * closing concert. Present takes a question, keeps its song in code and lets BringMarimba build a
 * new Row; Perform, ShowCode and the touch handlers hung on that Row then read both. Rejoice
 * clears the notes and destroys the Row, so BringMarimba can put up the next one. Celebrate ends
 * the day with a Row that has no song to lay. Stories wait with yield return, so a call without it
 * runs on beside what follows.
 */
using Sounds = Corvanta.Games.Codes.RobotRoo.RobotRooSAAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// A bird sings, and the child lays the same song out of the blocks of a marimba. Zizu the chameleon plays whatever it has
/// laid, and takes on the colour of each note; one that is different drives him up the wall.
/// </summary>
[Scene("ZoraZovezOdu_Tribal")]
public sealed partial class SongGame : CodeGame
{
    const float BirdSize = 1.16f;
    const float ZizuSize = 0.9f;
    const float CloseUp = 0.78f * Camera.UsualSize;

    static readonly SoundClip tambourine = SoundClip.At("Effects/tambourine.ogg");
    static readonly Sounds[] praises = [Sounds.Bird_Correc01, Sounds.Bird_Correc02, Sounds.Bird_Correc03];

    readonly StartButton start = new();
    /// <summary>
    /// Higher orders are drawn in front: baobabs 10, Zizu 30, thrown notes 32, the branch 40, the
    /// bird 46. A new order has to fit between these, or notes vanish behind Zizu or the bird
    /// behind her branch.
    /// </summary>
    readonly Actor bird = new(Singers.Bird) { Order = 46 };
    readonly Actor zizu = new(Singers.Zizu) { Order = 30, HasShadow = false };
    /// <summary>
    /// Filled in Cast with one spring per baobab; Rejoice and PlayConcert nudge them.
    /// </summary>
    readonly List<Springy> trees = [];
    /// <summary>
    /// Kept as a field because Perform tints it while wrong notes are compared.
    /// </summary>
    readonly SpriteRenderer savanna = new(Savanna.Scenery);

    public SongGame()
        : base("RobotRooTribal", new AudioDB<Sounds>()) => Start = start;

    protected override IEnumerable<Asset> Needs =>
        [
            Savanna.Sheet,
            BoardParts.Sheet,
            Singers.Bird,
            Singers.Zizu,
            birdNotes,
            marimbaNotes,
            tambourine,
            .. PellixNeeds,
        ];

    // Who stands where, back to front.
    protected override void Cast()
    {
        PutPellixLines();
        Put("Savanna", savanna, Savanna.Corner).With(Sparkling(Sounds.Tap));
        foreach (var place in Savanna.Trees)
        {
            // The spring goes into the list first, so that trees[^1] below is the one belonging to
            // this very tree.
            trees.Add(new Springy());
            Put("Baobab", new SpriteRenderer(Savanna.Baobab) { Order = 10 }, place)
                .With(trees[^1])
                .With(new Toy(() => Sounds.ScaleUp.Play()));
        }
        Put("Branch", new SpriteRenderer(Savanna.Branch) { Order = 40 }, Savanna.BehindBird);
        Put("Zizu", zizu.SpeaksAs("Zizu").Wear(Singers.Calm), Savanna.Player).Sized(ZizuSize).With(new Toy(TeaseZizu));
        // On a first visit she waits beside the stage, because Meet flies her in to the perch;
        // otherwise Meet is not run and she has to sit there from the start.
        Put("Bird", bird.SpeaksAs("Bird"), IsFirstVisit ? Savanna.BesideStage : Savanna.Perch)
            .Sized(BirdSize)
            .With(new Toy(AskBird))
            .With(Cue.Hint().While(() => IsShowing));
        // Stays switched off until BringMarimba has played the blocks through and lets it pop up.
        Put("Start", start, Savanna.Start).Object.IsOn = false;
        start.Turned = OnStartTurned;
    }

    protected override void PlayMusic() => Sounds.RR_Music.Play();

    private protected override IReadOnlyList<CodeQuestion> Invent() =>
        RRSACurriculumModel.GetQuestions(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    /// <summary>For a child's first visit.</summary>
    protected override Story Introduce()
    {
        yield return ShowFuePellix(PellixLines.Dialogue_PellixSong);
    }

    private protected override Story Present(CodeQuestion question)
    {
        // Set before the marimba comes, since its handlers look up notes here by the index of a
        // place: a touch on the third place sings code[2].
        code = question.Code;
        // The meeting is told before the first due question of a first visit. Otherwise a
        // challenge is spoken from question 2 on, unless the question is known already; question 1
        // of a later visit starts without either.
        if (question == Due.First() && IsFirstVisit)
            yield return Wait.For(Meet());
        else if (question.Number > 1 && !IsKnown)
            yield return Say(Chance.Pick([Sounds.Bird_Challeng01, Sounds.Bird_Challeng02, Sounds.Bird_Challeng03]));
        yield return Wait.For(BringMarimba(question));
        // A known question needs only its marimba; the prompt, the song and the instruction are
        // left out.
        if (IsKnown)
            yield break;
        yield return Say(Sounds.GameStart_Dialogue);
        yield return ShowAgain();
        // Not waited for, so Present is over while the bird still speaks.
        if (!Guide.HasSaid(Moment.Task))
            Say(Sounds.Bird_Instruction, insteadOf: Moment.Task);
    }

    private protected override void OnBlockShown(Place place) => Say(Sounds.DragBlockToSlot, insteadOf: Moment.Help);

    protected override void AskForBlocks() => Say(Sounds.DragBlockToSlot);

    protected override void AnnounceAgain() => Say(Sounds.GameStart_Dialogue, insteadOf: Moment.Help);

    protected override Beat AskForStart(bool isAgain) =>
        Say(isAgain ? Sounds.PlayButton_Scaffolding2 : Sounds.PlayButton_Scaffolding);

    private protected override Story Rejoice(CodeQuestion question)
    {
        Sounds.CorrectCode.Play();
        Particles.Burst(ParticleKind.Confetti with { Burst = 30 }, Savanna.Player + new Vector2(0, 3));
        trees.ForEach(tree => tree.Nudge(80));
        bird.Play("flap");
        zizu.Play("cheer");
        Sounds.Happy.Play();
        // A song laid by hand gets this one praise; otherwise one of the three is drawn by chance.
        yield return Say(IsLaidByHand ? Sounds.Bird_Correc02 : Chance.Pick(praises));
        ClearNotes();
        Sounds.ControlDown.Play();
        // The row has to be below before it is destroyed, or it would vanish in full view. Strike
        // has moved Zizu along the bars, so he is sent back to his place afterwards.
        yield return Row.MoveTo(Savanna.Below, 0.5f).Eased(Ease.InBack);
        Row.Object.Destroy();
        zizu.MoveXTo(Savanna.Player.X, 0.3f);
    }

    // All songs of the day are one, and whoever likes plays along.
    protected override Story Celebrate()
    {
        const double beat = 0.32;
        // Held back until the concert is over; the release further down must stay paired with
        // this.
        Guide.IsHeldBack = true;
        start.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        Camera.Main.LookAt((Savanna.Perch + Savanna.Player) / 2, CloseUp);
        yield return Say(Sounds.Ending_1);
        yield return Say(Sounds.Ending_2);
        Sounds.RR_Music.FadeOut(0.4f);
        // Question 0 has an empty code and one block for each note there is. With no code SongRow
        // draws no board, so there are only bars to strike.
        Row = Put("Marimba", new SongRow(new(0, "", [], [.. Enumerable.Range(0, Composer.Notes)])), Savanna.Below);
        Row.Close();
        // Join replaces Try here: Try stops the Tune, which would cut off the concert, while Join
        // lays its notes over it.
        Row.BlockTouched = Join;
        Sounds.PopUp.Play();
        // Not waited for: the camera draws back for 5.5 seconds while the marimba rises and the
        // concert begins.
        Camera.Main.LookAt(default, seconds: 5.5f);
        yield return Row.MoveTo(Savanna.Concert, 0.5f).Eased(Ease.OutBack);
        bird.Play("dance");
        // The songs are copied into a new list because PlayConcert lengthens the list it gets.
        // Songs of 3 and 4 notes make 7, which it turns into 7 + 7 + 1 = 15, lasting 15 * 0.32 =
        // 4.8 seconds.
        yield return Wait.For(
            PlayConcert([.. Taught.Cast<CodeQuestion>().SelectMany(question => question.Code)], beat)
        );
        Sounds.MarimbaOutro.Play();
        Particles.Burst(ParticleKind.Confetti, Savanna.Player + new Vector2(0, 3));
        zizu.Wear(Singers.Rainbow).MoveXTo(Savanna.Player.X, 0.3f);
        Guide.IsHeldBack = false;
        yield return Encore.IsOver([.. Row.Spares]);
        bird.Play("flap");
        yield return zizu.Play("cheer");
    }

    Story Meet()
    {
        Camera.Main.LookAt(Savanna.Player, CloseUp);
        yield return Say(Sounds.NewIntro_1);
        Camera.Main.LookAt(default);
        Sounds.Birdin.Play();
        bird.Play("fly-in");
        zizu.Gaze = new Vector2(-1, 0.6f);
        yield return bird.MoveTo(Savanna.Perch, 0.9f).Eased(Ease.OutQuad);
        bird.Play("idle");
        bird.Play("flap");
        yield return Say(Chance.Pick([Sounds.BirdIntro_1, Sounds.Bird_Intro2]));
        zizu.Gaze = default;
        yield return Say(Sounds.NewIntro_2);
    }

    // Its blocks sound one after the other, from low to high.
    Story BringMarimba(CodeQuestion question)
    {
        const double betweenBlocks = 0.26;
        // Row is assigned before anything is struck, because Strike asks it where the bar of a
        // note is. The handlers are hung anew because they belong to the row, and the last row is
        // gone.
        Row = Put("Marimba", new SongRow(question), Savanna.Below);
        Row.BlockTouched = Try;
        Row.PlaceTouched = AskPlace;
        Row.Strayed = OnStrayed;
        Row.Laid = OnLaid;
        Sounds.PopIn.Play();
        yield return Row.MoveTo(Savanna.Marimba, 0.5f).Eased(Ease.OutBack);
        // The sounds are handed over in one go and the loop only follows them with Zizu's strokes:
        // four blocks fall at 0, 0.26, 0.52 and 0.78 seconds. PlayInTime also turns the music
        // down.
        PlayInTime([.. question.Blocks.Select((note, index) => (ClipOf(marimbaNotes, note), index * betweenBlocks))]);
        foreach (var (index, note) in question.Blocks.Index())
        {
            yield return Tune.Reaches(index * betweenBlocks);
            Strike(note);
        }
        yield return Wait.Seconds(0.5f);
        // Strike leaves him in the colour of the last note.
        zizu.Wear(Singers.Calm);
        start.PopUp();
    }
}
