using System.Text.RegularExpressions;
using Corvanta.MapRoom;
using Corvanta.Origin.VedudRedo;
using static Corvanta.Origin.VedudRedo.Challenge.TYPE;

namespace Corvanta.Origins.Tests.Vedud;

public sealed class VedudTests
{
    const string Tower = "VedudRedoGame";
    const string Top = "VedudRedoEnding";

    static readonly float[] ah = [.. Enumerable.Range(0, Microphone.Rate).Select(i => 0.4f * MathF.Sin(i * 0.12f))];

    static string Completed => $"VedudCompleted{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}";

    [Fact]
    public void His_first_stairs_can_be_climbed_too()
    {
        using var game = new GameRehearsal();
        game.Open("Vedud");

        game.Show.LetPlay(Temper.Quiet);
    }

    [Fact]
    public void Who_speaks_without_having_tapped_him_is_told_to()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("Vedud"));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Microphone.Source = new PretendVoice(new SoundClip("ah", ah, Microphone.Rate));
        game.Show.Open("Vedud");

        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains("Tap here first")), atMost: 30);

        Assert.False(Find.First<MicSystem>()!.IsOpen);
    }

    [Theory]
    [InlineData("Vedud")]
    [InlineData(Tower)]
    public void Where_only_the_hand_has_asked_him_to_listen_he_hears_nobody(string scene)
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(scene));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Microphone.Source = new PretendVoice(new SoundClip("others", ah, Microphone.Rate));
        game.Show.Open(scene);
        var (mic, hand) = (Find.First<MicSystem>()!, Find.First<FUEHand>()!);

        game.Show.PlayUntil(() => hand.Acts, atMost: 300);

        for (var steps = 0; steps < 1200; steps++)
        {
            Assert.False(mic.IsRecording);
            game.Show.Step(1);
        }
        // That would be for who has spoken too quietly.
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains("louder"));
    }

    [Fact]
    public void Who_lets_go_of_the_button_is_soon_answered_though_others_in_the_room_talk_on()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(Tower));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Settings.SetInt(Constants.VEDUD_CHILD_PLAYED_TUTORIAL + Constants.USER_CHILD_PROFILE_ID, 1);
        Microphone.Source = new PretendVoice(new SoundClip("silence", [0], Microphone.Rate));
        game.Show.Open(Tower);
        var (mic, button, finger) = (Find.First<MicSystem>()!, Find.First<TalkButton>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => button.IsOpen && !Ducking.IsAnyoneHeard(), atMost: 60);
        float[] talk = [.. Enumerable.Range(0, 30).SelectMany(_ => ah)];
        Microphone.Source = new PretendVoice(new SoundClip("others", talk, Microphone.Rate));

        finger.Press(button.Object);
        game.Show.PlayUntil(() => mic.IsRecording, atMost: 10);
        game.Show.Play(2);
        finger.Release();

        game.Show.PlayUntil(() => !mic.IsRecording, atMost: 3);
        Assert.True(mic.Last.HasVoice);
    }

    [Fact]
    public void Who_holds_the_button_with_two_fingers_holds_it_until_both_have_gone()
    {
        using var game = new GameRehearsal();
        game.Open(Tower);
        var button = Find.First<TalkButton>()!;
        game.Show.PlayUntil(() => button.IsOpen, atMost: 60);
        Finger thumb = new(game.Show),
            finger = new(game.Show, 1);

        thumb.Press(button.Object);
        finger.Press(button.Object);
        finger.Release();
        Assert.True(button.IsHeld);

        thumb.Release();
        Assert.False(button.IsHeld);
    }

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_brings_him_up_also_without_a_microphone(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open(Tower);

        game.Show.LetPlay(temper);
        game.Show.PlayUntil(() => Scenes.Active.Name == Top);
        game.Show.Play(1);

        Assert.Equal(1, Settings.GetInt(Completed));
    }

    [Fact]
    public void The_stars_stay_as_long_as_a_child_plays_on_them_and_a_tap_on_the_sky_leads_on()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(Top));
        Settings.SetInt("VedudFromMapRoom", 1);
        game.Show.Open(Top);
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains("Touch a star")), atMost: 40);
        var finger = new Finger(game.Show);

        for (var note = 0; note < 40; note++)
        {
            finger.Tap(Find.Named($"Star {note % 7}")!);
            game.Show.Play(3);
        }
        Assert.Equal(Top, Scenes.Active.Name);
        finger.Tap(new Vector2(1700, 500));

        game.Show.PlayUntil(() => Scenes.Active.Name != Top, atMost: 6);
    }

    [Fact]
    public void A_voice_carries_him_up_and_nothing_is_left_of_it()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(Tower));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Settings.SetInt("VedudFromMapRoom", 1);
        Assert.InRange(new Recording(ah, HasVoice: true).Tone, 300, 311);
        Microphone.Source = new PretendVoice(new SoundClip("ah", ah, Microphone.Rate));
        game.Show.Open(Tower);
        var recording = Path.Combine(Folders.Data, "Audio.wav");

        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => File.Exists(recording));
        game.Show.PlayUntil(() => child.IsDestroyed, atMost: 400);
        game.Show.PlayUntil(() => Scenes.Active.Name == Top);

        Assert.True(child.IsDone, child.Stuck);
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains("wearing my ear muffs"));
        Assert.Equal((ChallengeManagerRedo.Steps, false), (Voices.Kept.Count, File.Exists(recording)));
        game.Show.PlayUntil(() => Scenes.Active.Name != Top);
        Assert.Equal(0, Voices.Kept.Count);
    }

    [Fact]
    public void What_a_pulled_plug_has_left_of_a_voice_goes_at_the_next_start()
    {
        using var game = GameRehearsal.Started();
        game.Show.Finish(
            Files.Save(Path.Combine(Folders.Data, "Audio.wav"), new Recording(ah, HasVoice: true).ToWav())
        );

        using var next = game.PullPlug().Start();

        Assert.Empty(Files.List(Folders.Data, "*.wav"));
    }

    [Fact]
    public void Who_is_called_away_after_each_answer_finds_him_where_he_was_and_is_asked_nothing_twice()
    {
        using var game = new GameRehearsal();
        IReadOnlyList<Challenge> done = [];
        while (done.Count < ChallengeManagerRedo.Steps)
        {
            game.Open(Tower);
            var played = Find.First<VedudRedoGame>()!;
            Assert.Equal(done.Select(TextOf), played.Climbed.Select(TextOf));
            Assert.Equal(done.Count, Find.Named("Front")!.Children.Count(part => part.Name == "Gem"));
            game.Show.LetPlay(Temper.Clever, until: () => played.Climbed.Count > done.Count);
            done = played.Climbed;
        }
        Assert.Distinct(done.Select(TextOf));
        Assert.Equal(1, Settings.GetInt(Completed));

        game.Open(Tower);
        Assert.Empty(Find.First<VedudRedoGame>()!.Climbed);

        static string TextOf(Challenge challenge) => $"{challenge.ChallengeType} {challenge.Text}";
    }

    [Fact]
    public void Who_is_asked_whether_it_goes_has_time_to_think_and_climbs_on()
    {
        using var game = new GameRehearsal();
        game.Open(Tower);
        game.Show.PlayUntil(() => Find.First<PauseMenuController>() != null);
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains(" s Vedud: ")), atMost: 30);
        var menu = Find.First<PauseMenuController>()!;
        menu.OnPauseClick(null);
        game.Show.Play(1);
        menu.OnSkipClick();

        game.Show.Play(10);
        Input.Feed(new FocusChange(false));
        game.Show.Play(5);
        Input.Feed(new FocusChange(true));
        menu.OnBackToGame();
        game.Show.Play(600);
        Assert.Contains(Find.All<SoundSource>(), voice => voice.IsPaused);
        var said = game.Show.Lines.Where(line => line.Text.Contains(" s Vedud: ")).ToList();
        Assert.All(said.TakeLast(Patience.Remarks), line => Assert.Contains("Are you going?", line.Text));
        Assert.DoesNotContain("Are you going?", said[^(Patience.Remarks + 1)].Text);
        new Finger(game.Show).Tap(new Vector2(1180, 600));
        game.Show.LetPlay(Temper.Quiet);

        game.Show.PlayUntil(() => Scenes.Active.Name == Top);
    }

    [Theory]
    [InlineData("Vedud")]
    [InlineData(Tower)]
    public void Who_comes_back_to_him_is_asked_again_at_once(string stairs)
    {
        using var game = new GameRehearsal();
        game.Open(stairs);
        game.Show.PlayUntil(() => Find.Named("Nap") != null, atMost: 400);
        var said = game.Show.Lines.Count;

        new Finger(game.Show).Tap(Screen.Size / 2);

        game.Show.PlayUntil(() => game.Show.Lines.Skip(said).Any(line => line.Text.Contains(" s Vedud: ")), atMost: 6);
    }

    [Theory]
    [InlineData("pause button")]
    [InlineData("another window")]
    [InlineData("his own question")]
    public void Nobody_listens_in_a_pause_and_who_was_interrupted_is_asked_again(string pause)
    {
        const string Heard = "zebra finch";
        using var game = new GameRehearsal();
        var wire = Wire.Lay();
        wire.Spoil("UploadHearMeGameData", $$$"""{"google_data":{"transcription":"{{{Heard}}}","score":"0.9"}}""");
        game.Show.Finish(Scenes.Prepare(Tower));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Settings.SetInt(Constants.VEDUD_CHILD_PLAYED_TUTORIAL + Constants.USER_CHILD_PROFILE_ID, 1);
        var voice = new PretendVoice(new SoundClip("ah", ah, Microphone.Rate));
        Microphone.Source = voice;
        game.Show.Open(Tower);
        var (mic, button, finger) = (Find.First<MicSystem>()!, Find.First<TalkButton>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => button.IsOpen && !Ducking.IsAnyoneHeard(), atMost: 60);
        finger.Press(button.Object);
        game.Show.PlayUntil(() => mic.Measure.HasSaidSomething && mic.IsRecording, atMost: 10);
        var menu = Find.First<PauseMenuController>()!;

        if (pause == "another window")
            Input.Feed(new FocusChange(false));
        else
            menu.OnPauseClick(null);
        game.Show.Play(1);
        if (pause == "his own question")
            menu.OnSkipClick();
        game.Show.Play(60);
        Assert.Equal((0, false), (Clock.Scale, voice.IsOn));
        finger.Release();
        Input.Feed(new FocusChange(true));
        var saidBefore = game.Show.Lines.Count;
        if (pause == "his own question")
            finger.Tap(new Vector2(1180, 600));
        else
            menu.OnBackToGame();
        game.Show.PlayUntil(() => game.Show.Lines.Skip(saidBefore).Any(IsQuestion), atMost: 5);

        Assert.DoesNotContain(wire.To("UploadHearMeGameData"), call => call.Method == "POST");
        game.Show.LetPlay(Temper.Clever);
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains(Heard));

        static bool IsQuestion(LogLine line) => Regex.IsMatch(line.Text, "Vedud: .*What");
    }

    [Fact]
    public void His_climb_opens_whatever_an_earlier_version_has_noted_of_it()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(Tower));
        Settings.SetText($"VedudClimb{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}", "4711 IMAGE_HARD");

        game.Open(Tower);

        Assert.Empty(Find.First<VedudRedoGame>()!.Climbed);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void At_every_second_grade_he_waits_beside_the_globe_and_leads_to_his_tower(bool isLeaving)
    {
        using var game = new GameRehearsal();
        FindVedud(game, isLeaving);

        new Finger(game.Show).Tap(Find.First<TapOnVedud>()!.Object);
        game.Show.PlayUntil(() => Scenes.Active.Name == Tower);

        Assert.Equal(1, Settings.GetInt("VedudFromMapRoom"));
    }

    [Fact]
    public void Who_taps_him_and_leaves_the_room_at_once_still_hears_Pellix()
    {
        using var game = new GameRehearsal();
        FindVedud(game);

        new Finger(game.Show).Tap(Find.First<TapOnVedud>()!.Object);
        Scenes.Unload("VedudInMapRoom");
        game.Show.Play(2);

        Assert.False(DialoguePlayer.Instance!.Voice.IsMuted);
    }

    [Fact]
    public void He_comes_to_stay_also_when_the_grades_have_begun_anew()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("MapRoom"));
        RiseTo(3);
        Settings.SetInt(Completed, 1);
        foreach (var played in DataSystemUtility.GetGamesList())
        {
            DataSystem.SetCurrentGameData(played.Name);
            DataSystem.SaveGameSession();
        }
        RiseTo(30);
        RiseTo(3);

        DataSystem.IsComingFromProfileSelection = false;
        new MapRoomData(7, ShowNewLocationEvent: false, ShowRevoVer: false).Apply();
        game.Show.Open("MapRoom");
        game.Show.PlayUntil(() => Scenes.IsLoaded("VedudInMapRoom"));
        game.Show.Play(5);

        Assert.True(Scenes.IsLoaded("VedudInMapRoom"));
    }

    static void RiseTo(int grade)
    {
        while (DataSystem.CurrentGrade != grade)
            DataSystem.OriginsGradeUp();
    }

    static void FindVedud(GameRehearsal game, bool isLeaving = false)
    {
        game.Show.Finish(Scenes.Prepare("MapRoom"));
        RiseTo(3);
        // He was refused.
        var refused = $"{Constants.VEDUD_SKIP}{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}";
        Settings.SetInt(refused, isLeaving ? 1 : 0);
        DataSystem.IsComingFromProfileSelection = !isLeaving;
        new MapRoomData(7, ShowNewLocationEvent: false, ShowRevoVer: false).Apply();
        game.Show.Open("MapRoom");
        game.Show.PlayUntil(() => Scenes.IsLoaded("VedudInMapRoom"));
        if (isLeaving)
            game.Show.PlayUntil(() => Settings.GetInt(refused) == 2);
        game.Show.Play(isLeaving ? 0.3f : 3);
    }

    [Theory]
    [InlineData("cat", "Cap", true)]
    [InlineData("cat", "hat", true)]
    [InlineData("cat", "dog", false)]
    [InlineData("cat+kitten", "kite", true)]
    [InlineData("cat", "", false)]
    public void A_word_that_begins_or_ends_alike_will_do(string asked, string heard, bool isRight) =>
        Assert.Equal(isRight, Verdict.CheckFirstLastLetters(asked, heard));

    [Theory]
    [InlineData("""{"google_data":{"transcription":"cat","score":"0.58"}}""", "cat", 58)]
    [InlineData("""{"google_data":{"transcription":"","score":"?"}}""", "", 0)]
    [InlineData("{}", null, null)]
    [InlineData("<html>", null, null)]
    public void An_answer_without_words_in_it_says_nothing_about_the_child(string answer, string? words, int? score) =>
        Assert.Equal(words == null ? null : new Response(words, score!.Value), Response.Read(answer));

    [Theory]
    [InlineData(50, false, IMAGE_EASY)]
    [InlineData(65, false, WORD_EASY)]
    [InlineData(66, false, WORD_MEDIUM)]
    [InlineData(90, true, IMAGE_EASY)]
    public void Who_was_understood_well_reads_a_longer_word(int score, bool wasWrong, Challenge.TYPE expected)
    {
        using var game = GameRehearsal.Started();
        var challenges = new ChallengeManagerRedo();

        challenges.UpdateChallengeType(score, step: 3, wasWrong);

        Assert.Equal(expected, challenges.GetChallenge().ChallengeType);
    }

    [Theory]
    [InlineData("cat")]
    [InlineData("kitty")]
    [InlineData("kitten")]
    public void Each_word_that_will_do_leads_on(string word)
    {
        var answers = Answers(heard: word, until: answers => answers.Count == 2);

        Assert.Contains("cat+kitty+kitten", answers[0]);
        Assert.DoesNotContain("cat+kitty+kitten", answers[1]);
    }

    [Fact]
    public void Who_was_misheard_until_it_was_let_pass_reads_no_longer_word()
    {
        var answers = Answers(heard: "q", until: answers => answers.Exists(IsFourth));

        Assert.Contains($"{IMAGE_EASY}", answers.Find(IsFourth));

        static bool IsFourth(string answer) => Regex.IsMatch(answer, "question_no\"?\\s+4\\s");
    }

    /// <summary>What the server is told of each answer while a child climbs, and the same word is always heard.</summary>
    static List<string> Answers(string heard, Predicate<List<string>> until)
    {
        using var game = new GameRehearsal();
        var wire = Wire.Lay();
        game.Show.Finish(Scenes.Prepare(Tower));
        Settings.SetInt("android.permission.RECORD_AUDIO", 1);
        Microphone.Source = new PretendVoice(new SoundClip("ah", ah, Microphone.Rate));
        wire.Spoil("UploadHearMeGameData", $$$"""{"google_data":{"transcription":"{{{heard}}}","score":"0.9"}}""");
        game.Show.Open(Tower);

        PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => until(Told()), atMost: 400);
        return Told();

        List<string> Told() =>
            wire.To("UploadHearMeGameData").FindAll(call => call.Method == "POST").ConvertAll(call => call.Body);
    }
}
