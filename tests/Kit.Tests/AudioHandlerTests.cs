using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Kit.Tests;

public sealed class AudioHandlerTests : IDisposable
{
    const float Low = 300;
    const float High = 1200;

    readonly Rehearsal show = new();
    readonly Loudspeaker loudspeaker = Loudspeaker.Connect();
    readonly AudioHandler handler = new StageObject("Sounds").Add(new AudioHandler(new Tones()));

    enum Tone
    {
        Music,
        Effect,
        Rising,
        Unlisted,
    }

    enum EmptyGameAudioDB
    {
        Goodbye = 2,
        Right = 4,
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_play_is_heard_and_calls_back_once_at_its_end()
    {
        var calls = 0;
        var beat = Tone.Effect.Play(() => calls++);

        Assert.Equal(0.2, Level(High, 0.5f), 0.01);
        Assert.InRange(show.PlayUntil(() => beat.IsOver), 30, 33);
        show.Play(2);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Without_an_entry_or_a_handler_nothing_plays_and_nobody_hangs()
    {
        foreach (
            var beat in new[]
            {
                Tone.Unlisted.Play(),
                EmptyGameAudioDB.Goodbye.Play(),
                EmptyGameAudioDB.Goodbye.FadeOut(9),
            }
        )
            Assert.True(beat.IsOver);

        Assert.Equal(0, AudioHandler.Play(AudioHandler.GetEnumValueForLabel<Tone>("Nothing")));
        Assert.Equal(0, EmptyGameAudioDB.Goodbye.GetClipLength());
        Assert.All(Hear(0.2f), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Plays_that_overlap_get_a_source_each_and_later_ones_use_them_again()
    {
        for (var round = 0; round < 5; round++)
        {
            Tone.Effect.Play();
            var first = Tone.Effect.GetAudioSource();
            show.Play(0.25f);
            Tone.Effect.Play();
            Assert.NotSame(first, Tone.Effect.GetAudioSource());
            show.Play(1.1f);
        }

        Assert.Equal(2, handler.Object.AllInChildren<SoundSource>().Count(source => source.Clip != null));
    }

    [Fact]
    public void A_pitch_set_on_the_source_survives_the_play()
    {
        Tone.Effect.GetAudioSource()!.Pitch = 1.5f;

        Tone.Effect.Play();
        Assert.Equal(0.2, Level(High * 1.5f, 0.2f), 0.01);
        Tone.Effect.Play();
        Assert.Equal(1.5f, Tone.Effect.GetAudioSource()!.Pitch);
    }

    [Fact]
    public void A_reversed_stretch_sounds_the_same_every_time()
    {
        var config = Tone.Rising.GetConfig()!;
        (config.reverse, config.stop, config.fadeOutTime) = (true, 0.4f, 0.4f);

        for (var round = 0; round < 3; round++)
        {
            Tone.Rising.Play();
            Assert.Equal(0.2, Level(High, 0.3f), 0.02);
            Hear(0.2f);
            Assert.False(Tone.Rising.IsPlaying());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.25f)]
    public void A_loop_with_a_fade_out_is_as_loud_in_every_round_and_calls_back_after_each(float start)
    {
        var (config, rounds) = (Tone.Music.GetConfig()!, 0);
        (config.start, config.fadeInTime, config.fadeOutTime) = (start, start, 0.8f);
        Tone.Music.Play(() => rounds++);

        for (var round = 1; round <= 3; round++)
        {
            Hear(0.1f);
            Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
            while (rounds < round && Clock.Time < 5)
                Hear(Clock.UnscaledDelta);
        }
        Assert.Equal(3 * (1 - start), Clock.Time, 0.1);
    }

    [Fact]
    public void A_delay_counts_game_time()
    {
        Tone.Effect.GetConfig()!.delay = 0.5f;
        Tone.Effect.Play();

        Clock.Scale = 0;
        Assert.Equal(0, Level(High, 1), 0.001);
        Clock.Scale = 1;
        Hear(0.55f);
        Assert.Equal(0.2, Level(High, 0.2f), 0.01);
    }

    [Fact]
    public void Stopping_and_fading_out_end_the_wait_without_the_plays_callback()
    {
        var log = "";
        var (music, effect) = (Tone.Music.Play(() => log += "round"), Tone.Effect.Play(() => log += "end"));

        Tone.Effect.Stop();
        Tone.Music.FadeOut(0.5f, () => log += "faded");
        Hear(0.6f);

        Assert.All(Hear(2), sample => Assert.Equal(0, sample));
        Assert.True(music.IsOver && effect.IsOver);
        Assert.Equal("faded", log);
    }

    [Fact]
    public void Music_that_starts_again_during_its_fade_out_goes_on()
    {
        Tone.Music.Play();
        Tone.Music.FadeOut(0.5f);
        Hear(0.2f);
        Tone.Music.Play();
        Hear(2.5f);

        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
    }

    [Fact]
    public void A_pause_holds_effects_and_their_waits_but_not_the_music()
    {
        Tone.Music.Play();
        var effect = Tone.Effect.Play();
        Hear(0.5f);

        Clock.Scale = 0;
        AudioHandler.PauseAllAudio();
        Hear(2);
        Assert.Equal(0, Level(High, 0.2f), 0.005);
        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);

        Clock.Scale = 1;
        AudioHandler.UnpauseAllAudio();
        Assert.InRange(show.PlayUntil(() => effect.IsOver), 30, 33);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1)]
    public void The_curriculum_lowers_music_and_effects_by_ten_decibels_at_once(float seconds)
    {
        const double share = 0.316;
        Tone.Music.Play();
        Tone.Effect.Play();

        Assert.Equal(seconds, Sine(seconds, _ => 600).PlayCurriculum(), 0.001);
        Hear(0.04f);

        var heard = Hear(0.05f);
        Assert.Equal(0.2 * share, Level(heard, Low), 0.01);
        Assert.Equal(0.2 * share, Level(heard, High), 0.01);
        Assert.Equal(0.2, Level(heard, 600), 0.01);
        Hear(seconds + 1);
        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
    }

    [Fact]
    public void Nobody_talks_into_a_sentence_or_into_a_word()
    {
        handler.SetContainer(new AudioDB<EmptyGameAudioDB>(table: nameof(EmptyGameAudioDB)));
        var voice = handler.CurriculumAudioSource!;
        var sentence = EmptyGameAudioDB.Goodbye.Play();
        show.Step();

        var seconds = Sine(1, _ => 600).PlayCurriculum();
        Assert.Equal(EmptyGameAudioDB.Goodbye.GetClipLength() + 1, seconds, 0.1);
        show.PlayUntil(() => voice.IsPlaying);
        Assert.True(sentence.IsOver);

        EmptyGameAudioDB.Goodbye.Play();
        show.PlayUntil(() => Ducking.IsAnyoneHeard(except: voice));
        Assert.False(voice.IsPlaying);
    }

    [Theory]
    [InlineData(false, 0.4)]
    [InlineData(true, 1)]
    public void What_is_touched_last_says_its_own_word_to_its_end_and_lights_up_alone(bool isSpoken, double left)
    {
        handler.SetContainer(new AudioDB<EmptyGameAudioDB>(table: nameof(EmptyGameAudioDB)));
        var voice = handler.CurriculumAudioSource!;
        if (isSpoken)
            EmptyGameAudioDB.Goodbye.Play();
        show.Step();
        var (heart, star) = (new TextRenderer("heart", 1), new TextRenderer("star", 1));
        var (dark, heartClip, starClip) = (star.Colour, Sine(1, _ => 600), Sine(1, _ => 700));
        new StageObject("Heart").Add(heart);
        new StageObject("Star").Add(star);

        foreach (var text in new[] { heart, star, heart, heart })
        {
            text.DoAudioHighlight(text == heart ? heartClip : starClip, text, Rgba.Black, Rgba.Black);
            show.Play(0.3f);
        }
        show.PlayUntil(() => voice.IsPlaying);

        Assert.Equal(left, show.PlayUntil(() => !voice.IsPlaying) / 60.0, 0.1);
        Assert.Equal((heartClip, dark), (voice.Clip, star.Colour));
        Assert.Equal(0, heart.Colour.R, 0.01);
    }

    [Fact]
    public void A_touch_beside_the_task_is_answered_soon_or_never()
    {
        Sine(1, _ => 600).PlayCurriculum();
        Assert.InRange(Sine(0.5f, _ => 700).PlayAside(), 1.5f, 2);
        Hear(1.5f);
        Assert.Equal(0.2, Level(700, 0.2f), 0.01);

        Sine(3, _ => 600).PlayCurriculum();
        Assert.Equal(0, Sine(0.5f, _ => 700).PlayAside());
    }

    [Theory]
    [InlineData(false, 0.2)]
    [InlineData(true, 0)]
    public void A_touch_in_a_rest_is_answered_at_once_unless_a_word_is_being_read(bool isRead, double level)
    {
        var sound = Sine(0.2f, _ => 600);
        if (isRead)
            sound.PlayInTurn();
        else
            sound.PlayCurriculum();
        Hear(0.3f);

        Sine(0.5f, _ => 700).PlayAside();
        Assert.Equal(level, Level(700, 0.2f), 0.01);
    }

    [Fact]
    public void Who_pounds_on_one_thing_keeps_nobody_from_speaking()
    {
        handler.SetContainer(new AudioDB<EmptyGameAudioDB>(table: nameof(EmptyGameAudioDB)));
        var word = Sine(0.5f, _ => 700);
        word.PlayAside();
        EmptyGameAudioDB.Goodbye.Play();

        show.PlayUntil(
            () =>
            {
                if (Clock.Frame % 12 == 0)
                    word.PlayAside();
                return Ducking.IsAnyoneHeard(except: handler.CurriculumAudioSource);
            },
            atMost: 3
        );
    }

    [Fact]
    public void The_guide_hears_even_the_shortest_sound_of_a_letter()
    {
        var guide = new StageObject("Guide").Add(new Guide(lines: null));
        InputController.EnableInput();
        show.Play(2);

        Sine(0.1f, _ => 600).PlayCurriculum();
        show.Play(1);

        Assert.InRange(guide.Idle, 0.8f, 0.95f);
    }

    [Fact]
    public void Music_that_is_switched_off_under_the_curriculum_stays_off()
    {
        Tone.Music.Play();
        Sine(1, _ => 600).PlayCurriculum();
        Hear(0.3f);

        Mixer.Set("BGM_Volume", Mixer.Silence);
        Hear(0.1f);
        Sine(1, _ => 600).PlayCurriculum();

        Assert.Equal(0, Level(Low, 2), 0.001);
        Assert.Equal(Mixer.Silence, Mixer.Get("BGM_Volume"));
    }

    [Fact]
    public void A_newer_handler_takes_over_and_nothing_stays_lowered_or_waiting()
    {
        var effect = Tone.Effect.Play();
        Sine(9, _ => 600).PlayCurriculum();
        Hear(0.3f);

        new StageObject("Newer").Add(new AudioHandler(new Tones()));
        Tone.Music.Play();
        Hear(1);

        Assert.True(handler.Object.IsDestroyed && effect.IsOver);
        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
    }

    [Fact]
    public void A_line_moves_its_speakers_mouth_and_lowers_the_music()
    {
        show.Write(
            "Room",
            () => new StageObject("Lines").Add(new AudioHandler(new AudioDB<PauseMenuAudioDB.Clips>())),
            Pellix.Front
        );
        show.Open("Room");
        var speaker = new StageObject("Speaker").Add(new Actor(Pellix.Front)).SpeaksAs("Robin");
        var other = new StageObject("Other").Add(new Actor(Pellix.Front)).SpeaksAs("Bots");
        Tone.Music.Play();

        var line = PauseMenuAudioDB.Clips.Dialogue_HoldUp.Play();
        show.PlayUntil(() => speaker.Voice?.Loudness > 0.02f, atMost: 1);
        speaker.Voice!.IsMuted = true;
        Hear(0.3f);

        Assert.Null(other.Voice);
        Assert.InRange(Level(Low, 0.2f), 0.1, 0.13);
        Hear(2.6f);
        Assert.True(line.IsOver);
        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
    }

    [Fact]
    public void A_ladder_climbs_until_it_is_begun_again_and_its_length_is_that_of_the_step_that_comes()
    {
        handler.SetContainer(new AudioDB<EmptyGameAudioDB>(table: nameof(EmptyGameAudioDB)));
        var right = EmptyGameAudioDB.Right;

        Assert.Equal(["right-1", "right-2", "right-3"], [Step(), Step(), Step()]);
        right.FromTake(0);
        Assert.Equal(["right-1", "right-2"], [Step(), Step()]);

        string Step()
        {
            var length = right.GetClipLength();
            right.Play();
            var clip = right.GetAudioSource()!.Clip!;
            Assert.Equal(clip.Length, length, 0.01);
            show.Play(1);
            return clip.Name;
        }
    }

    [Fact]
    public void A_callback_that_fails_is_logged_and_the_loop_goes_on()
    {
        Tone.Music.Play(() => throw new InvalidOperationException("Oops"));
        Hear(1.2f);

        Assert.Contains("Exception in executing callback! -> Oops", Assert.Single(show.Take(Severity.Error)));
        Assert.Equal(0.2, Level(Low, 0.2f), 0.01);
    }

    [Fact]
    public void The_switch_of_the_effects_leaves_words_to_be_heard()
    {
        handler.SetContainer(new AudioDB<EmptyGameAudioDB>(table: nameof(EmptyGameAudioDB)));
        Mixer.Set("SFX_Volume", Mixer.Silence);

        EmptyGameAudioDB.Right.Play();
        Assert.Equal(0, Hear(0.5f).Max());
        EmptyGameAudioDB.Goodbye.Play();
        Assert.InRange(Hear(1).Max(), 0.05f, 1);
    }

    static SoundClip Sine(float seconds, Func<double, float> hertz)
    {
        const double rate = 24000;
        var samples = Enumerable.Range(0, (int)(seconds * rate)).Select(i => i / rate);
        return new(
            "sine",
            [.. samples.Select(time => 0.2f * (float)Math.Sin(Math.Tau * hertz(time) * time))],
            (int)rate
        );
    }

    static double Level(float[] heard, float hertz) =>
        2
        * heard
            .Select((sample, i) => Complex.FromPolarCoordinates(sample, Math.Tau * hertz * i / Loudspeaker.Rate))
            .Aggregate(Complex.Add)
            .Magnitude
        / heard.Length;

    double Level(float hertz, float seconds) => Level(Hear(seconds), hertz);

    /// <summary>The left channel of the next frames.</summary>
    float[] Hear(float seconds)
    {
        var heard = new List<float>();
        var buffer = new float[Loudspeaker.Rate / Clock.FramesPerSecond * Loudspeaker.Channels];
        for (var frame = 0; frame < MathF.Round(seconds * Clock.FramesPerSecond); frame++)
        {
            show.Step();
            loudspeaker.Fill(buffer);
            heard.AddRange(buffer.Where((_, index) => index % 2 == 0));
        }
        return [.. heard];
    }

    sealed class Tones : BaseAudioContainer
    {
        public override string Name => nameof(Tones);

        public override Type ContainerType => typeof(Tone);

        public override List<ConfigMap> AudioList =>
            [
                Map(Tone.Music, MRConfigType.MUSIC, _ => Low),
                Map(Tone.Effect, MRConfigType.SFX, _ => High),
                Map(Tone.Rising, MRConfigType.SFX, time => time < 0.5 ? Low : High),
            ];

        protected override void Load() { }

        protected override void Unload() { }

        static ConfigMap Map(Tone key, MRConfigType type, Func<double, float> hertz) =>
            new(
                (int)key,
                new()
                {
                    audioType = type,
                    audio = Sine(1, hertz),
                    speed = 1,
                    stop = 1,
                    fadeOutTime = 1,
                    loop = type == MRConfigType.MUSIC,
                }
            );
    }
}
