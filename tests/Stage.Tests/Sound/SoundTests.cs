/*
 * Checks what is heard and how long it lasts: clips, broken files, lost devices, the mixer, limits
 * on loudness and the spectrum. Source makes a horn on the stage and Tone a sine that peaks at
 * 0.5, which is the level that many expected ranges start from. Hear steps the show and takes each
 * frame's samples from the loudspeaker, so sound and game time go on together. Tests that need the
 * two to part call Fill themselves or disconnect the device.
 */
namespace Corvanta.Stage.Tests;

public sealed class SoundTests
{
    /// <summary>
    /// Two seconds are 120 frames at 60 a second. Double pitch halves that, playing backwards takes
    /// as long as forwards, and a clock scale of 0 changes nothing.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 120)]
    [InlineData(2, 1, 60)]
    [InlineData(-1, 1, 120)]
    [InlineData(1, 0, 120)]
    public void Without_a_device_a_clip_takes_its_time_whatever_the_time_scale(float pitch, float scale, int frames)
    {
        using var show = new Rehearsal();
        Clock.Scale = scale;
        var ended = 0;
        var playback = Source(source => source.Pitch = pitch).Play(Tone(440, seconds: 2)).Then(() => ended++);

        Assert.InRange(show.PlayUntil(() => playback.IsOver), frames, frames + 1);
        Assert.Equal(1, ended);
    }

    /// <summary>
    /// The sign of the length tells how far the file could be read: with bytes torn in the middle
    /// it still has a length, in the other cases it is 0.
    /// </summary>
    [Theory]
    [InlineData("missing", 0)]
    [InlineData("no sound", 0)]
    [InlineData("cut short", 0)]
    [InlineData("torn inside", 1)]
    public void A_broken_clip_is_silent_ends_within_a_frame_and_is_reported_once(string damage, int lengthSign)
    {
        using var show = new Rehearsal();
        Loudspeaker.Connect();
        using var folder = new ScratchFolder();
        var ogg = File.ReadAllBytes(ContentFolder.PathOf("Music/victory-short.ogg"));
        // Blanks bytes 100 to 3099 and leaves the start and the rest of the file as they were.
        if (damage == "torn inside")
            ogg.AsSpan(100, 3000).Clear();
        if (damage != "missing")
            File.WriteAllBytes(
                folder["bell.ogg"],
                damage switch
                {
                    "no sound" => [1, 2, 3],
                    "cut short" => ogg[..(ogg.Length / 2)],
                    _ => ogg,
                }
            );
        var (source, clip, ended) = (Source(), SoundClip.At(folder["bell.ogg"]), 0);

        source.Play(clip).Then(() => ended++);
        source.Overlay(clip).Then(() => ended++);
        // Nobody is told of the end inside the call to Play or Overlay; that comes with the next
        // step.
        Assert.Equal((0, lengthSign), (ended, Math.Sign(clip.Length)));
        show.Step();

        Assert.Equal((2, false), (ended, source.IsPlaying));
        // The clip was played twice and both playbacks ended, but one warning is all that may be
        // logged.
        Assert.Contains("The sound \"bell\" cannot be played.", Assert.Single(show.Take(Severity.Warning)));
    }

    [Fact]
    public void An_MP3_is_heard_as_it_was_recorded()
    {
        const string beep =
            "/+MYxAAM0IbRGUgAAuC5JJAHd3d3e0RERESvd3fQUBuAuDcG4fi4fwQ4Pg+/BB13L9IY4DfpDHAb9IY5d/d0+5WVRp2pT////+MY"
            + "xAcO2Oq4AZo4AP/7+tZfZnX/uY//rgkoCwAGTLuLkmzfLMtiwowWV/8AhByC0eGw2//NGo1OBoS/4SBoSnVK/yKGJBy7/+MYxAYN"
            + "iN7AAZQ4ANHnCDmAyYzgaABiIwzSIYnA06cRqfAIBAZYCCwcWR+/waDwgNDSf+VPhYIO/6QGtFW1FNy20DjMx6qz/+MYxAoOkLbZ"
            + "ucMAAjfVVeqqxgwEUYUaqqnqpbMBHQaBryoKyp0sDNQNAZQNPBUFlgqd6gaPKDsS/4Nf5JVMQU1FMy4xMDBV";
        using var show = new Rehearsal();
        using var folder = new ScratchFolder();
        File.WriteAllBytes(folder["beep.mp3"], Convert.FromBase64String(beep));
        var (loudspeaker, clip) = (Loudspeaker.Connect(), SoundClip.At(folder["beep.mp3"]));

        Source().Play(clip);

        Assert.InRange(clip.Length, 0.13f, 0.3f);
        // Twenty frames are a third of a second, longer than the longest length allowed above, so
        // the whole clip is heard.
        Assert.InRange(Hear(show, loudspeaker, 20).Max(), 0.3f, 0.4f);
    }

    [Fact]
    public void While_there_is_no_sound_device_a_sound_goes_on_and_the_next_device_takes_it_up()
    {
        using var show = new Rehearsal();
        var (source, loudspeaker) = (Source(), Loudspeaker.Connect());
        var playback = source.Play(Tone(440, 4));
        Hear(show, loudspeaker, 60);

        Loudspeaker.Disconnect();
        show.Play(1);
        // One second was heard and one passed with no device, so the playback stands at 2.
        Assert.Equal(2, playback.Time, 0.1);

        // The same tone goes on at its level of about 0.5 on the new device, and the time moves on
        // to 3.
        Assert.InRange(Hear(show, Loudspeaker.Connect(), 60).Max(), 0.4f, 0.6f);
        Assert.Equal(3, playback.Time, 0.1);
        Loudspeaker.Disconnect();
        // With no device connected, Stop must still end the playback at once.
        source.Stop();
        Assert.True(playback.IsOver);
    }

    /// <summary>In a window, what is seen waits for what is heard.</summary>
    [Fact]
    public void A_sound_device_that_hangs_holds_nobody_and_afterwards_plays_only_what_is_not_over()
    {
        using var folder = new ScratchFolder();
        using var theatre = new Theatre(new TheatreOptions(folder.Path));
        var (source, loudspeaker) = (Source(), Loudspeaker.Connect());
        // A tenth of a second of samples for each fill.
        var buffer = new float[Loudspeaker.Rate / 10 * Loudspeaker.Channels];
        SoundClip[] clips = [Tone(440, 1), Tone(440, 2), Tone(440, 4)];
        // Holding the clips has them loaded before they are played.
        Array.ForEach(clips, clip => clip.Hold());
        var sentences = Array.ConvertAll(clips, clip => source.Overlay(clip));
        theatre.Step();
        loudspeaker.Fill(buffer);

        // Three seconds of frames with no fill are the hanging device. By then the clips of 1 and
        // 2 seconds must be over and the one of 4 must not.
        for (var frame = 0; frame < 3 * Clock.FramesPerSecond; frame++)
            theatre.Step();
        Assert.Equal([true, true, false], sentences.Select(sentence => sentence.IsOver));
        loudspeaker.Fill(buffer);
        theatre.Step();
        loudspeaker.Fill(buffer);

        // The buffer holds what the last fill gave. A peak near 0.5 is one tone alone; the
        // sentences that are over would add to it.
        Assert.InRange(buffer.Max(), 0.4f, 0.6f);
    }

    [Fact]
    public void A_paused_source_keeps_its_place_and_a_destroyed_one_lets_its_waiters_go()
    {
        using var show = new Rehearsal();
        var (source, clip) = (Source(), Tone(440, 2));
        // Then is for a clip that reaches its end, so being stopped by the destruction below must
        // not call it.
        var playback = source.Play(clip).Then(() => Assert.Fail("It was stopped."));
        show.Play(0.5f);

        source.Pause();
        show.Play(5);
        // Paused is neither playing nor over, and five seconds later the place is still 0.5.
        Assert.Equal((false, false), (source.IsPlaying, playback.IsOver));
        Assert.Equal(0.5, source.Time, 2);
        source.Object.Destroy();

        // Destroying the object ends the playback, for those who wait on it, and lets go of the
        // clip.
        Assert.Equal((true, false), (playback.IsOver, clip.IsLoaded));
    }

    [Fact]
    public void Groups_snapshots_and_named_values_decide_what_is_heard()
    {
        using var show = new Rehearsal();
        var loudspeaker = Loudspeaker.Connect();
        var source = Source(source => (source.Loops, source.Group) = (true, Mixer.Music));
        source.Play(Tone(4000, 1));
        // Measures the peak of the last 800 samples against the tone's own 0.5, so 0 decibels
        // means unchanged. The samples before them may still belong to the change from the earlier
        // setting.
        float Decibels() => Mixer.ToDecibels(Hear(show, loudspeaker, 4)[^800..].Max() / 0.5f);
        Mixer.AddSnapshot("Hushed", ("BGM_Volume", -20), ("Master_Volume", -6));

        Mixer.FadeTo("Hushed", 1);
        show.Play(0.5f);
        // Half-way through the fade from 0 to -20.
        Assert.Equal(-10, Mixer.Get("BGM_Volume"), 0.1);
        show.Play(1);
        // Decibels of a group and the master add up: -20 and -6 give -26. Moved to the effects
        // group, the same source has only the master's -6.
        Assert.Equal(-26, Decibels(), 0.5);
        source.Group = Mixer.Effects;
        Assert.Equal(-6, Decibels(), 0.5);
        Mixer.Set("Master_Volume", float.NegativeInfinity);
        // Minus infinity is not kept as such; both the setting and the measured level come out as
        // Mixer.Silence.
        Assert.Equal((Mixer.Silence, Mixer.Silence), (Decibels(), Mixer.Get("Master_Volume")));
        Mixer.Release("Master_Volume");
        source.Group = Mixer.Music;
        Mixer.Set("BGM_LowPass_CutOffFreq", 400);
        // The tone of 4000 hertz lies at ten times the cut-off. With the two volumes giving -26
        // again, the filter takes off a further 34 to 44 decibels.
        Assert.InRange(Decibels(), -70, -60);
    }

    [Fact]
    public void Looping_pausing_and_stopping_make_no_click_and_many_voices_do_not_clip()
    {
        using var show = new Rehearsal();
        var loudspeaker = Loudspeaker.Connect();
        var source = Source(source => source.Loops = true);
        // 0.1 seconds at 100 hertz are ten whole waves, so the clip's end meets its beginning
        // smoothly and a click could come only from the player.
        source.Play(Tone(100, 0.1f));
        var heard = new List<float>();
        // The first deed does nothing and lets the loop be heard. Each gets ten frames, and all
        // are joined so that the seams between deeds are measured too.
        foreach (
            var deed in new Action[] { () => { }, source.Pause, source.Resume, () => source.Volume = 0.2f, source.Stop }
        )
        {
            deed();
            heard.AddRange(Hear(show, loudspeaker, 10));
        }
        // The largest jump between neighbouring samples. At 48000 samples a second the tone itself
        // changes by up to 0.5 × 2π × 100 / 48000, about 0.0065; a click would go beyond the
        // range.
        Assert.InRange(heard.Zip(heard.Skip(1), (a, b) => Math.Abs(a - b)).Max(), 0.005f, 0.008f);

        source.Volume = 1;
        for (var voice = 0; voice < 8; voice++)
            source.Overlay(Tone(100, 1));
        // Eight voices in step would add up to 8 × 0.5 = 4, and must stay within 1 while still
        // sounding loud.
        Assert.InRange(Hear(show, loudspeaker, 10).Max(), 0.9f, 1);
    }

    [Fact]
    public void Twenty_balls_that_land_together_are_not_twenty_times_as_loud_as_one()
    {
        using var show = new Rehearsal();
        var (source, drop) = (Source(source => source.Volume = 0.2f), Tone(400, 0.3f));
        // Thirty frames outlast the clip's 0.3 seconds, so one call's balls are silent before the
        // next call begins.
        float Loudest(int balls)
        {
            for (var ball = 0; ball < balls; ball++)
                source.Overlay(drop);
            return Hear(show, Loudspeaker.Connect(), 30).Max();
        }

        var one = Loudest(1);

        // One ball peaks at about 0.2 × 0.5 = 0.1, and twenty simply added would reach 2.
        Assert.InRange(Loudest(20) / one, 1, 2);
        // After the crowd a single ball must be as loud as before, so the holding down must not
        // linger.
        Assert.Equal(one, Loudest(1), 3);
    }

    [Fact]
    public void Notes_in_one_clip_keep_their_time_while_no_frame_comes()
    {
        using var show = new Rehearsal();
        var loudspeaker = Loudspeaker.Connect();
        // Each note is a single loud sample followed by zeros, so its beginning can be found to
        // the sample. The two rates differ, to show that times do not depend on a clip's own rate.
        var (low, high) = (new SoundClip("low", [0.5f, 0, 0, 0], 24000), new SoundClip("high", [0.5f, 0, 0, 0], 48000));
        // The entry without a clip must add nothing that is heard.
        Source().Play(SoundClip.Of("song", [(low, 0), (null, 0.1), (high, 0.25), (low, 0.7305)]));
        show.Step();

        var heard = new float[Loudspeaker.Rate * Loudspeaker.Channels];
        // One fill asks for a whole second after a single step, so the notes cannot be started by
        // frames.
        loudspeaker.Fill(heard);

        var beginnings = Enumerable
            .Range(0, Loudspeaker.Rate)
            .Where(frame => heard[2 * frame] > 0.4f)
            .Select(frame => 1000.0 * frame / Loudspeaker.Rate)
            .ToList();
        // Times are in milliseconds and counted from the first note, which leaves out any delay
        // before it. Exactly three beginnings must be found, each within a tenth of a millisecond.
        Assert.Equal([0, 250, 730.5], beginnings.Select(at => at - beginnings[0]), (a, b) => Math.Abs(a - b) < 0.1);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(10.3f, 1)]
    [InlineData(22.8f, 1)]
    [InlineData(12, -1)]
    public void Streamed_music_sounds_like_the_whole_file_from_anywhere_and_round_its_loop(float from, float pitch)
    {
        // Each call has a rehearsal of its own, so both readings start from the same state and
        // differ only in how the clip is loaded.
        float[] Heard(bool whole)
        {
            using var show = new Rehearsal();
            var source = Source(source => (source.Loops, source.Time, source.Pitch) = (true, from, pitch));
            source.Play(SoundClip.At("Music/song-washing.ogg", whole));
            return Hear(show, Loudspeaker.Connect(), 40);
        }

        var expected = Heard(whole: true);

        // Two silences would be equal as well, so the reference must contain some sound.
        Assert.True(expected.Max() > 0.01);
        Assert.Equal(expected, Heard(whole: false), (a, b) => Math.Abs(a - b) < 1e-3);
    }

    /// <summary>
    /// 468.75 hertz in bin 20 makes 23.4375 hertz a bin; at double pitch the 937.5 hertz fall into
    /// bin 40.
    /// </summary>
    [Theory]
    [InlineData(1, 20)]
    [InlineData(2, 40)]
    public void The_spectrum_peaks_at_the_tone_that_is_heard(float pitch, int bin)
    {
        using var show = new Rehearsal();
        var source = Source(source => source.Pitch = pitch);
        source.Play(Tone(468.75f, 1));
        var bins = new float[Spectrum.Bins];
        show.Step(10);

        source.ReadSpectrum(bins);

        Assert.Equal(0.09, bins[bin], 0.002);
        // Leaves out the four bins on either side of the peak: for bin 20 it checks 0 to 15 and
        // from 25 on.
        Assert.True(bins[(bin + 5)..].Max() < 0.001 && bins[..(bin - 4)].Max() < 0.001);
    }

    static SoundSource Source(Action<SoundSource>? setUp = null)
    {
        var source = new StageObject("horn").Add(new SoundSource());
        setUp?.Invoke(source);
        return source;
    }

    /// <summary>
    /// Halving the sine gives the peak of 0.5; the samples are made at 24000 a second.
    /// </summary>
    static SoundClip Tone(float hertz, float seconds) =>
        new(
            "tone",
            [
                .. Enumerable
                    .Range(0, (int)(seconds * 24000))
                    .Select(i => (float)Math.Sin(Math.Tau * hertz * i / 24000) / 2),
            ],
            24000
        );

    /// <summary>The left channel of the next frames.</summary>
    static float[] Hear(Rehearsal show, Loudspeaker loudspeaker, int frames)
    {
        var heard = new List<float>();
        // One frame's share of samples, for all channels.
        var buffer = new float[Loudspeaker.Rate / Clock.FramesPerSecond * Loudspeaker.Channels];
        for (var frame = 0; frame < frames; frame++)
        {
            // The step comes first, so that what the game has just changed is in the samples taken
            // for that frame.
            show.Step();
            loudspeaker.Fill(buffer);
            heard.AddRange(buffer.Where((_, index) => index % 2 == 0));
        }
        return [.. heard];
    }
}
