using Sounds = Corvanta.Games.Codes.RobotRoo.RobotRooSAAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

// Who sings and plays what, and when.
public sealed partial class SongGame
{
    const double BetweenNotes = 0.6;

    // First the bird, then the marimba: what is different can be heard.
    const double Answer = 0.5;
    const double Puzzle = 1.3;

    const int TouchesBeforeHand = 3;
    const float ReachOfBird = 2;

    // Low notes hang where his crest is.
    const int InFrontOfZizu = 32;

    // The marimba comes up a little while it is played.
    const float Attention = 0.18f;

    static readonly SoundTable birdNotes = SoundTable.Named("CurriculumAudioController.curriculumSoundsBird");
    static readonly SoundTable marimbaNotes = SoundTable.Named("CurriculumAudioController.curriculumSoundsMarimba");

    // On the lines, by their place in the song.
    readonly Dictionary<int, SpriteRenderer> notes = [];

    IReadOnlyList<int> code = [];
    int giftsForBird;

    // Where the song breaks off, the music comes back.
    protected override void StopShowing()
    {
        if (IsShowing)
            LowerMusic(isLow: false);
        base.StopShowing();
    }

    protected override Story Perform()
    {
        ClearNotes();
        start.IsAwake = false;
        Sounds.PlayButton.Play();
        yield return Wait.Seconds(0.3f);
        Sounds.SFX_MarimbaUI_Up.Play();
        yield return Row.MoveBy(new Vector2(0, Attention), 0.3f).Eased(Ease.OutBack);
        yield return Wait.For(PlayAsLaid());
        var others = Row.Places.Where(place => !Row.IsRight(place)).ToList();
        if (others.Count > 0)
        {
            if (others.Count < Row.Places.Count)
                Sounds.CorrectBlock.Play();
            savanna.TintTo(Savanna.Doubt, 0.4f);
            foreach (var place in others)
                yield return Wait.For(Compare(place, isLast: place == others[^1]));
            savanna.TintTo(Rgba.White, 0.6f);
        }
        zizu.Wear(Singers.Calm);
        LowerMusic(isLow: false);
    }

    protected override Story Reopen()
    {
        ClearNotes();
        Sounds.SFX_MarimbaUI_Down.Play();
        yield return Row.MoveBy(new Vector2(0, -Attention), 0.3f);
    }

    static SoundClip ClipOf(SoundTable table, int note) => table.Entries[note].Takes[0].Clip;

    static void LowerMusic(bool isLow) => Sounds.RR_Music.FadeVolume(isLow ? 0 : Sounds.RR_Music.GetVolume(), 0.3f);

    // A song, whatever it is, in the time in which the bird sang hers. Where it is the same, she sings along.
    Story PlayAsLaid()
    {
        PlayInTime(
            Row.Places.SelectMany(place =>
                Both(place.Block!.Number, place.Index * BetweenNotes).Take(Row.IsRight(place) ? 2 : 1)
            )
        );
        foreach (var place in Row.Places)
        {
            yield return Tune.Reaches(place.Index * BetweenNotes);
            var (block, isRight) = (place.Block!, Row.IsRight(place));
            block.Act();
            Strike(block.Number);
            if (isRight)
                Throw(place.Index, isTold: true);
            else
                bird.Play("puzzled");
            block.IsRight = isRight;
        }
        yield return Tune.Reaches(Row.Places.Count * BetweenNotes);
    }

    // The bird's note, and then the marimba's. Was it his stick? Was it his ear? Zizu has no colour left.
    Story Compare(Place place, bool isLast)
    {
        const double wondering = 0.4;
        const double bonk = 0.54;
        var block = place.Block!;
        PlayInTime([
            (ClipOf(birdNotes, code[place.Index]), 0),
            (ClipOf(marimbaNotes, block.Number), Answer),
            (isLast ? Sounds.MarimbaIntro.GetConfig()?.audio : null, 2 * Answer),
        ]);
        place.IsLit = true;
        var note = Throw(place.Index, isTold: true);
        yield return Tune.Reaches(Answer);
        block.Act();
        Strike(block.Number);
        yield return Tune.Reaches(2 * Answer);
        place.IsLit = false;
        zizu.Wear(Singers.Pale);
        bird.Play("puzzled");
        note.Shake(0.25f, 0.5f);
        Sounds.SFX_NoteWIggle.Play();
        if (!isLast)
            Sounds.WrongBlock.Play();
        else
        {
            zizu.Play("bonk");
            yield return Wait.Seconds((float)bonk);
            Sounds.Disappointed.Play();
            Particles.Burst(ParticleKind.Stars, zizu.PlaceOf("head") + Vector2.UnitY);
        }
        Sounds.SFX_BlockDrop.Play();
        Row.SendHome(block);
        yield return Wait.Seconds((float)(isLast ? Puzzle - bonk : wondering));
    }

    protected override Story ShowCode()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        ClearNotes();
        PlayInTime(code.Select((note, index) => ((SoundClip?)ClipOf(birdNotes, note), index * BetweenNotes)));
        for (var index = 0; index < code.Count; index++)
        {
            yield return Tune.Reaches(index * BetweenNotes);
            Throw(index, isTold: Misses > 0);
        }
        yield return Tune.Reaches(code.Count * BetweenNotes);
        LowerMusic(isLow: false);
        Row.Pulse();
    }

    // With a tambourine, twice, and the trees dance too.
    Story PlayConcert(List<int> song, double beat)
    {
        song.AddRange([.. song, 0]);
        var drum = Enumerable.Range(0, song.Count / 2 + 1).Select(bar => ((SoundClip?)tambourine, 2 * bar * beat));
        Tune.Play([.. song.SelectMany((note, index) => Both(note, index * beat)), .. drum]);
        foreach (var (index, note) in song.Index())
        {
            yield return Tune.Reaches(index * beat);
            Strike(note);
            Particles.Burst(
                ParticleKind.Stars with
                {
                    Colours = [Savanna.Tones[note]],
                    Burst = 5,
                },
                Savanna.OnLines(Savanna.Player.X + SongRow.Across(index % 6, 6), note)
            );
            if (index % 2 == 0)
                trees.ForEach(tree => tree.Nudge(index % 4 == 0 ? 80 : -80));
        }
        yield return Tune.Reaches(song.Count * beat);
    }

    static IEnumerable<(SoundClip? Clip, double At)> Both(int note, double at) =>
        [(ClipOf(marimbaNotes, note), at), (ClipOf(birdNotes, note), at)];

    void PlayInTime(IEnumerable<(SoundClip? Clip, double At)> sounds)
    {
        LowerMusic(isLow: true);
        Tune.Play(sounds);
    }

    // He is there in no time, and has the colour of what he hits.
    void Strike(int note)
    {
        const float armsLength = 1;
        var bar = Row.HomeOf(note);
        var isLeft = bar.Position.X < Savanna.Marimba.X;
        zizu.MoveXTo(Math.Max(Savanna.BesideBranch.X, bar.Position.X + (isLeft ? armsLength : -armsLength)), 0.09f);
        zizu.Wear(Singers.SkinOf(note)).Play(isLeft ? "hitL" : "hitR");
        bar.Punch(new Vector2(0, -0.14f), 0.3f, vibrato: 8);
    }

    // What belongs in a place.
    void Sing(Place place)
    {
        Tune.Overlay(ClipOf(birdNotes, code[place.Index]));
        Throw(place.Index, isTold: Misses > 0);
    }

    // Out of the beak and onto the lines. Who has tried already sees its colour, and that what sounds higher hangs higher:
    // before, there is only something to be heard.
    SpriteRenderer Throw(int index, bool isTold)
    {
        TakeDown(index);
        var pitch = isTold ? code[index] : Composer.Notes / 2;
        bird.Play(Singers.SongOf(pitch));
        var note = Put(
            "Note",
            new SpriteRenderer(isTold ? Savanna.NotesInColour[pitch] : Savanna.Note) { Order = InFrontOfZizu },
            bird.PlaceOf("mouth")
        );
        notes[index] = note;
        note.Object.LocalScale = new Vector3(0.3f);
        note.ScaleTo(1, 0.4f);
        note.JumpTo(Savanna.OnLines(Savanna.Marimba.X + SongRow.Across(index, code.Count), pitch), 0.8f, 0.45f);
        return note;
    }

    void ClearNotes()
    {
        foreach (var index in notes.Keys)
            TakeDown(index);
    }

    void TakeDown(int index)
    {
        if (notes.Remove(index, out var note))
            note.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(note.Object.Destroy);
    }

    void Try(Block block)
    {
        StopShowing();
        Tune.Stop();
        block.Act();
        Strike(block.Number);
        Tune.Overlay(ClipOf(marimbaNotes, block.Number));
    }

    // In the concert, and as long as the child likes after it.
    void Join(Block block)
    {
        block.Act();
        bird.Play(Singers.SongOf(block.Number));
        Tune.Overlay(ClipOf(marimbaNotes, block.Number));
        Tune.Overlay(ClipOf(birdNotes, block.Number));
        Particles.Burst(ParticleKind.Stars, block.Object.Position.AsVector2());
    }

    // Who listens hears at once whether the two are the same, and need not play the song to find out.
    void OnLaid(Block block)
    {
        Sounds.LockIn.Play();
        Sing(block.Place!);
    }

    void AskBird()
    {
        if (!IsBuilding || IsShowing)
        {
            Sounds.Birdin.Play();
            return;
        }
        FallSilent();
        Repeat();
    }

    void TeaseZizu()
    {
        Sounds.Happy.Play();
        zizu.Wear(Singers.SkinOf(Chance.Range(0, Composer.Notes))).Play("surprise");
    }

    // What belongs here is sung; who goes on asking is shown how to bring a block.
    void AskPlace(Place place)
    {
        place.Blink();
        // Who taps on hears to its end how that goes.
        if (Hand.IsShowing && IsSaying)
            return;
        StopShowing();
        Tune.Stop();
        Sing(place);
        if (++place.Questions % TouchesBeforeHand == 0)
            ShowHow(Sounds.DragBlockToSlot);
    }

    // Only until it has been pressed once: then the child knows what it is for.
    void OnStartTurned(bool isAwake)
    {
        Sounds.SFX_PlayButtonReadyIdle.Stop();
        if (!isAwake)
            return;
        Sounds.PlayButtonReadyStrong.Play();
        if (start.Presses == 0)
            Sounds.SFX_PlayButtonReadyIdle.Play();
    }

    void OnStrayed(Block block)
    {
        Sounds.SFX_FlyBack.Play();
        if (Vector2.Distance(block.Object.Position.AsVector2(), Savanna.Perch + Vector2.UnitY) > ReachOfBird)
            return;
        bird.Play("puzzled");
        if (++giftsForBird == 1)
            Say(Sounds.Bird_BlockHere);
        else
            ShowHow(Sounds.Bird_ScaffoldingSlot);
    }

    void ShowHow(Sounds words)
    {
        if (Row.Next is not var (block, place))
            return;
        Say(words);
        Hand.Drag(block, place.Object.Position.AsVector2());
    }

    protected override void ShowOpenPlaces()
    {
        Sounds.ScaleUp.Play();
        base.ShowOpenPlaces();
    }
}
