namespace Corvanta.Games.Magic.Tracing;

/// <summary>What a word means, come to life. It hops wherever it goes, and says its word when touched.</summary>
sealed class Guest(StandardCurriculumData word) : Component, IPressed
{
    const float Size = 2.7f;

    /// <summary>Its size among others, as a share of that on a card of its own.</summary>
    public const float Small = 0.52f;

    public StandardCurriculumData Word => word;

    public Beat HopTo(Vector2 place, float size, float height = 1.6f)
    {
        this.ScaleTo(size, 0.55f);
        return Object.JumpTo(place, height, 0.55f);
    }

    public Story Dance(Vector2 place, float after)
    {
        yield return Wait.Seconds(after);
        yield return HopTo(place, 0.95f, height: 3);
        for (var lean = 14f; ; lean = -lean)
        {
            Object.TurnTo(lean, 0.4f);
            yield return Object.JumpTo(place, 0.8f, 0.42f);
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        Object.PunchScale(0.2f * Object.LocalScale.X, 0.4f, vibrato: 3);
        word.Audio.PlayAside();
    }

    protected override void OnCreated()
    {
        if (word.Image != null)
            Object.PutPicture(word.Image, Size, order: 2);
        else
            Object.Put("Word", new LivingWord(word.Text, Size, order: 2));
        Object.Add(new CircleCollider(Size / 2));
        Object.LocalScale = new Vector3(Small, Small, 1);
    }
}
