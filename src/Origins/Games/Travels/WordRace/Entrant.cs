namespace Corvanta.Games.Travels.WordRace;

/// <summary>Somebody who can race: waiting to be chosen, and on the course.</summary>
sealed record Entrant(Figure Waiting, Figure Racing);

/// <summary>A body on its wheels or feet, and for those who fly the right wing with its shoulder.</summary>
sealed record Figure(Sprite Body, Sprite? Wing = null, Vector2 Shoulder = default)
{
    /// <summary>Puts it on an object, and has it flap. Answers its wings.</summary>
    public IReadOnlyList<StageObject> Dress(StageObject body)
    {
        body.Put("Look", new SpriteRenderer(Body));
        return Wing == null ? [] : [PutWing(-1), PutWing(1)];

        StageObject PutWing(int side)
        {
            var wing = new SpriteRenderer(Wing) { Order = -1, FlipX = side < 0 };
            var flapping = body.Put("Wing", wing, Shoulder * new Vector2(side, 1)).Object;
            flapping.LocalAngle = side * -16;
            flapping.TurnTo(side * 24, 0.17f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            return flapping;
        }
    }
}
