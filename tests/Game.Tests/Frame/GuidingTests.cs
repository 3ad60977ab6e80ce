namespace Corvanta.Game.Tests;

public sealed class GuidingTests
{
    [Theory]
    [InlineData("_Empty")]
    [InlineData("Robot Choir")]
    [InlineData("Energy Girl")]
    [InlineData("Letter Doors")]
    [InlineData("Number Train")]
    [InlineData("Canopy Trace")]
    [InlineData("Carpet Trace")]
    [InlineData("Canopy Trace Cities")]
    public void Never_do_two_speak_at_once_and_no_game_cuts_its_guide_short(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var ear = Find.First<MiniGame>()!.Object.Add(new Ear());

        game.Show.LetPlay(Temper.Quiet);

        Assert.True(ear.Lines > 5);
        Assert.Empty(ear.Complaints);
    }

    /// <summary>Hears where the guide breaks off without being interrupted by the child, and who talks over it.</summary>
    sealed class Ear : Component
    {
        const float Moment = 0.25f;

        SoundSource guide = null!;
        SoundClip? line;
        float said;
        bool isTouched;
        float together;

        public int Lines { get; private set; }

        public List<string> Complaints { get; } = [];

        protected override void OnFirstFrame() => guide = Find.First<Guide>()!.Object.Need<SoundSource>();

        protected override void LateUpdate()
        {
            if (line != null && !guide.IsPlaying)
                End(line);
            line = guide.IsPlaying ? guide.Clip : null;
            isTouched = line != null && (isTouched || Input.IsPressed);
            said = guide.Time;
            together = line != null && Ducking.IsAnyoneHeard(except: guide) ? together + Clock.Delta : 0;
            if (together > Moment)
                Complaints.Add($"{Clock.Time:0.0} s: somebody talks over {line!.Name}");
        }

        void End(SoundClip heard)
        {
            Lines++;
            if (!isTouched && said < heard.Length - Moment)
                Complaints.Add($"{Clock.Time:0.0} s: {heard.Name} breaks off after {said:0.0} s");
        }
    }
}
