/*
 * Plays a night scene in three stories that share two lists and run in order. RaiseSigns fills
 * RoofWords, SoundLetters pairs those letters with the levels by position, and Celebrate goes
 * through them backwards. The balloons list holds those not yet let go: SoundLetters releases the
 * previous letter's before SendUp adds new ones, and Celebrate releases the last. OnCreated puts
 * the pet on the ridge, which has to happen before a story moves it.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>High above the street at night: every letter on a sign, its pictures on balloons, and a cat or a dog.</summary>
sealed class Roofs(Configuration tuning, Actor pet) : Component
{
    const float SignsStart = -4.4f;
    const float Ridge = -3.05f;

    readonly List<TextRenderer> RoofWords = [];
    readonly List<StageObject> balloons = [];

    /// <summary>Where one of so many signs comes to stand. Blends are wide: many of them stand in two rows.</summary>
    public static Vector2 PlaceOfSign(int index, int count, LevelChoices choice)
    {
        // Heights are measured from SignsStart: a plain sign ends at -4.4 + 3.4 = -1. With three
        // or more blends, odd indexes end at 0.82 and even ones at -1.56, so wide neighbours don't
        // collide.
        var rise =
            choice != LevelChoices.Blend ? 3.4f
            : count < 3 || index % 2 == 1 ? 5.22f
            : 2.84f;
        // Centres the row on x = 0. Two signs stand 4 apart, at -2 and 2; four share the width of
        // 10.4 and stand 2.6 apart, at -3.9, -1.3, 1.3 and 3.9.
        return new Vector2((index - (count - 1) / 2f) * Math.Min(4, 10.4f / count), SignsStart + rise);
    }

    public Story RaiseSigns()
    {
        foreach (var (i, level) in tuning.Levels.Index())
        {
            var sign = Object
                .Put("Sign", new SpriteRenderer(RoofPaper.Sign) { Order = 2 }, new Vector2(0, SignsStart))
                .Sized(0);
            var letter = sign.Object.Put("Letter", Lettering.In(new Vector2(1.5f, 2.6f), 1.6f, order: 2));
            (letter.Text, letter.Colour) = (level.Wanted.Text, tuning.Skill1Color);
            RoofWords.Add(letter);

            var place = PlaceOfSign(i, tuning.Levels.Count, tuning.LevelChoice);
            Sounds.SandMovement01.Play();
            // Both moves run beside the scaling, and the story waits for the scaling alone. Its
            // 0.8 seconds cover them both, so a sign has arrived before the next one starts.
            sign.MoveYTo(place.Y, 0.6f, local: true);
            sign.MoveXTo(place.X, 0.8f, local: true);
            yield return sign.ScaleTo(1, 0.8f).Eased(Ease.OutBack);
        }
    }

    public Story SoundLetters()
    {
        foreach (var (level, letter) in tuning.Levels.Zip(RoofWords))
        {
            // RaiseSigns put the letter directly under its sign, so the parent is the sign.
            // Another object between the two would break this here and in Celebrate.
            var sign = letter.Object.Parent!;
            level.Wanted.Audio.PlayCurriculum();
            sign.ScaleTo(1.3f, 0.2f);
            pet.LookAt(sign.Position.AsVector2());
            pet.Play("surprise");
            LetBalloonsGo();
            Sounds.PicturesPop.Play();
            // Each picture takes the middle of an equal lane: three of them get 1/6, 1/2 and 5/6,
            // which SendUp turns into x = -3.33, 0 and 3.33.
            foreach (var (i, entry) in level.Parts.Index())
                SendUp(entry, sign, lane: (i + 0.5f) / level.Parts.Count);
            yield return Wait.Seconds(1);

            sign.ScaleTo(1.3f / 1.2f, 0.2f);
            letter.FadeTo(0.3f, 0.2f);
            yield return Wait.Seconds(tuning.LevelChoice == LevelChoices.Blend ? 0.15f : 0.3f);
        }
    }

    /// <summary>The pet hops along the ridge, and every sign that it passes lights up again.</summary>
    public Story Celebrate()
    {
        Sounds.Victory.Play();
        pet.Gaze = default;
        // The pet starts at the right, at x = 6.2, so the signs are taken from last to first and
        // it hops leftwards.
        foreach (var letter in Enumerable.Reverse(RoofWords))
        {
            var sign = letter.Object.Parent!;
            Sounds.EndingJump.Play();
            yield return pet.LeapTo(new Vector2(sign.LocalPosition.X - 1.9f, Ridge));
            letter.FadeTo(1, 0.2f);
            sign.PunchTurn(3, 0.6f, vibrato: 5);
            Particles.Burst(ParticleKind.Confetti, sign.Position.AsVector2());
            yield return Wait.Seconds(0.2f);
        }
        yield return pet.Play("cheer");
        // Signs answer taps from here on, once the hopping is over.
        foreach (var (level, letter) in tuning.Levels.Zip(RoofWords))
            letter.Object.Parent!.Add(new Toy(() => Sound(level.Wanted, letter.Object)));
        yield return Encore.IsOver([.. balloons]);
        LetBalloonsGo();
        pet.Play("wave");
        yield return Wait.Seconds(0.4f);
        foreach (var x in new[] { -4.5f, 4, 0 })
        {
            Particles.Burst(ParticleKind.Stars with { Burst = 30 }, Object.Position.AsVector2() + new Vector2(x, 3));
            yield return Wait.Seconds(0.6f);
        }
    }

    protected override void OnCreated()
    {
        Object.Put("Night", new SpriteRenderer(RoofPaper.Night), Screen.Spot(0, 0));
        Object.Put("Houses", new SpriteRenderer(RoofPaper.Houses) { Order = 4 }, Screen.Spot(0, 0));
        Object.Put("Pet", pet, new Vector2(6.2f, Ridge)).With(new Toy(() => pet.Play("surprise"))).Order = 5;
    }

    void SendUp(StandardCurriculumData entry, StageObject sign, float lane)
    {
        // Blend signs reach higher, up to 0.82 instead of -1, so their balloons hover higher too.
        var lowest = tuning.LevelChoice == LevelChoices.Blend ? 2.7f : 1.5f;
        var balloon = Object.Put(
            "Balloon",
            new SpriteRenderer(RoofPaper.Balloons.Looped(balloons.Count % 4)) { Order = 1 },
            sign.LocalPosition.AsVector2()
        );
        balloon.Sized(0.4f).Object.PutPicture(entry.Image ?? CommonPaper.Star, 1.9f, order: 1);
        balloon.ScaleTo(1, 0.6f);
        balloon
            .MoveTo(new Vector2(float.Lerp(-5, 5, lane), lowest + Chance.Range(0f, 0.4f)), 1, local: true)
            .Eased(Ease.OutCubic);
        balloon
            .TurnTo(Chance.Range(-14f, 14f), 1)
            .Then(() => balloon.TurnTo(0, 1.4f).Eased(Ease.InOutSine).ThereAndBack().Forever());
        balloon.Object.Add(new Toy(() => Sound(entry, balloon.Object)));
        balloons.Add(balloon.Object);
    }

    static void Sound(StandardCurriculumData entry, StageObject thing)
    {
        AudioHandler.PlayAside(entry.Audio);
        Particles.Burst(ParticleKind.Stars, thing.Position.AsVector2());
    }

    void LetBalloonsGo()
    {
        // Destroying waits for the end of each flight, but the list is emptied at once. The next
        // letter's balloons therefore start again with the first of the four papers.
        foreach (var balloon in balloons)
            balloon.MoveYTo(7, Chance.Range(0.7f, 1f), local: true).Eased(Ease.InSine).Then(balloon.Destroy);
        balloons.Clear();
    }
}
