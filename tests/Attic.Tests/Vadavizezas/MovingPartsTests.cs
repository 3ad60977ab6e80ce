namespace Corvanta.Attic.Tests;

public sealed class MovingPartsTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject thing;

    public MovingPartsTests()
    {
        show.Write("Game", () => { });
        show.Open("Game");
        thing = new StageObject("Thing");
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void Pupils_stay_in_their_eyes_and_find_home_even_when_called_back_on_the_way()
    {
        var (pupil, bubble) = (new StageObject("Pupil", thing), new StageObject("Bubble") { Position = new(0, 9, 0) });
        var eyes = thing.Add(new EyeController { Eyes = { new Eye(pupil, thing) } });
        eyes.StartEyeTracking(bubble);
        show.Play(1);
        Assert.Equal(0.06f, pupil.Position.Y, 4);

        eyes.StopEyeTracking();
        show.Play(0.1f);
        eyes.StartEyeTracking(bubble);
        bubble.Destroy();
        show.Play(1);
        Assert.Equal(Vector3.Zero, pupil.Position);
    }

    [Fact]
    public void Listeners_answer_an_event_after_their_delay_the_last_first_and_only_while_they_run()
    {
        var (bell, heard) = (new GameEvent(), "");
        foreach (var (name, delay) in new[] { ("a", 0f), ("b", 0), ("late", 1), ("off", 0) })
            thing.Put(
                name,
                new SimpleGameEventListener
                {
                    Event = bell,
                    Delay = delay,
                    Response = { () => heard += name + " " },
                }
            );
        thing.Child("off")!.IsOn = false;
        bell.Raise();
        Assert.Equal("", heard);
        show.Play(1.1f);
        Assert.Equal("b a late ", heard);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void The_dizzy_bot_keeps_to_game_time_and_lets_go_of_the_view_at_a_swipe(float speedOfTime)
    {
        var swipes = new Swipes();
        var bot = thing.Put("Bot", new DrunkBotController(swipes, thing) { Speed = 0.1f });
        Clock.Scale = speedOfTime;
        var frames = show.PlayUntil(() => swipes.drunkbotDirection == 1);
        Assert.Equal(6.3f, frames * speedOfTime / 60, 0.4f);

        swipes.Swipe();
        var view = thing.Position;
        show.PlayUntil(() => swipes.drunkbotDirection == -1);
        Assert.Equal(view, thing.Position);
        Assert.InRange(bot.Object.Position.Y, -5.3f, 0.3f);
    }

    [Fact]
    public void A_track_is_written_as_tweens_one_for_each_pass_of_its_clip()
    {
        var nod = new KeyedClip("Nod").Y((0, 0), (0.2f, 1));
        thing.Add(new Animator(StateChart.Of(nod)));
        var sheet = new Timeline("Nods") { new AnimationTrack("Nod", thing) { { 0, nod, 0.5f } } };
        var track = (AnimationTrack)thing.Add(new TimelinePlayer(sheet)).Track("Nod");

        Assert.Equal(4, track.ToScript("figure").Script.Split('\n').Length);
    }

    sealed class Swipes : ISwipeFollower
    {
        public event Action? CancelFollowing;

        public bool interaction { get; set; }

        public float lastX { get; set; }

        public int drunkbotDirection { get; set; }

        public void Swipe() => CancelFollowing?.Invoke();
    }
}
