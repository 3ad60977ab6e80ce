namespace Corvanta.Accounts;

/// <summary>A bird that flies where it is wanted, sits down, and sings when its turn comes or it is tickled.</summary>
sealed class Chorister : Component
{
    const float FlightSeconds = 1.1f;

    readonly Songbird bird;
    readonly Image paper;

    Chorister(Songbird bird, Image paper, SoundSource voice)
    {
        (this.bird, this.paper) = (bird, paper);
        paper.Object.Add(
            new Poke(() =>
            {
                Sing();
                voice.Overlay(Chirp);
            })
        );
    }

    public static SoundClip Chirp { get; } = SoundClip.At("Effects/finch-chirp.ogg");

    public static Chorister Put(IPlaced place, Songbird bird, Vector2 at, SoundSource voice)
    {
        var paper = place.Object.Put("Bird", new Image(bird.Flying), at);
        return paper.Object.Add(new Chorister(bird, paper, voice));
    }

    public void Perch(Vector2 place) => Fly(place, Ease.OutSine, bird.Sitting);

    public void Leave(Vector2 place) => Fly(place, Ease.InSine, bird.Flying);

    /// <summary>Only a bird that sits sings.</summary>
    public void Sing()
    {
        if (paper.Sprite != bird.Sitting)
            return;
        paper.Sprite = bird.Singing;
        paper.PunchScale(new Vector2(-.1f, .16f), .6f, vibrato: 3).Then(() => paper.Sprite = bird.Sitting);
    }

    void Fly(Vector2 goal, Ease ease, Sprite afterwards)
    {
        var seconds = FlightSeconds * Chance.Range(.7f, 1.3f);
        Tweens.Of(paper).Kill();
        (paper.Sprite, paper.Object.LocalScale, paper.Object.LocalAngle) = (bird.Flying, Vector3.One, 0);
        paper.MoveTo(goal, seconds, local: true).Eased(ease).Then(() => paper.Sprite = afterwards);
        paper.ScaleYTo(.82f, seconds / 8).Times(8).ThereAndBack();
    }
}
