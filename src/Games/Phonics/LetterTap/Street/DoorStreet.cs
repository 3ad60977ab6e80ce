/*
 * Sets the letter game in a street. Cast builds the street and what hangs high above it, and Learn
 * picks the sky for the lesson. The base class plays the letters; then Victory moves the camera up
 * to the roofs, where a Roofs object runs the ending in three steps. ChooseAnother keeps sky and
 * pet from being the same twice running, by way of numbers stored in Settings.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The doors of a street, by morning or by evening. At the end the letters stand on the roofs.</summary>
[Scene("Letter Doors")]
sealed class DoorStreet() : LetterDoors(look: null, Colour.Teal)
{
    public const string LastBackground = "LETTER_TAP_LAST_BACKGROUND";
    public const string LastEndingCharacter = "LETTER_TAP_LAST_ENDING_CHARACTER";

    static readonly Puppet[] EndingCharacters = [Animals.Cat, Animals.Dog];

    readonly SpriteRenderer sky = new(StreetPaper.Backgrounds[0]);

    protected override IEnumerable<Asset> Needs =>
        [
            .. StreetPaper.Sheets,
            RoofPaper.Sheet,
            CommonPaper.Sheet,
            BrushableTextHandler.Needs,
            Bots.Front,
            Animals.Frog,
            .. EndingCharacters,
        ];

    /// <summary>One of so many by chance, never the one stored under this key; it is stored in its place.</summary>
    public static int ChooseAnother(string key, int count)
    {
        // No index equals -1, so the first time every choice is open. Out of two, the choices
        // simply alternate. The count has to be at least 2, or nothing would be left once 0 is
        // stored.
        var last = Settings.GetInt(key, -1);
        var choice = Enumerable.Range(0, count).Where(index => index != last).ToList().Random();
        Settings.SetInt(key, choice);
        return choice;
    }

    protected override void Cast()
    {
        var corner = Screen.Spot(0, 0);
        Put("Dusk", new SpriteRenderer(RoofPaper.Dusk) { Size = new Vector2(16.4f, 12.4f) }, new Vector2(-8.2f, 17.2f));
        // These heights lie between the street and the roofs at 22, so the camera passes the
        // clouds on its way up in Victory.
        foreach (var hook in new[] { new Vector2(-4, 12), new Vector2(4.5f, 14.5f), new Vector2(0, 16.5f) })
            Put("High cloud", new SpriteRenderer(StreetPaper.Cloud), hook).Sized(1.4f);
        Put("Sky", sky, corner).With(Sparkling(Sounds.Tap));
        Put("Cobbles", new SpriteRenderer(StreetPaper.Cobbles), corner).With(Sparkling(Sounds.Tap));
        Hang(StreetPaper.Sun, Screen.Spot(520, 0));
        Hang(StreetPaper.Cloud, Screen.Spot(960, -20));
        Hang(StreetPaper.Cloud, Screen.Spot(1480, 10));
        CastDoors(StreetPaper.Houses, StreetPaper.BigDoor);
        Invite(new Actor(Bots.Front).Wear("leaf cap"), Screen.Spot(300, 1188), 0.85f);
        Invite(new Actor(Animals.Frog), Screen.Spot(1680, 1188), 0.66f);
        // It is a child of the camera, so it travels along when the camera moves up.
        GameCamera.Object.Put("Valance", new SpriteRenderer(StreetPaper.Valance) { Order = DrawOrder.Frame }, corner);
    }

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        // Keep deals in text, so the index is written as a string and parsed again.
        var daytime = Keep("Daytime", () => $"{ChooseAnother(LastBackground, StreetPaper.Backgrounds.Length)}");
        sky.Sprite = StreetPaper.Backgrounds[int.Parse(daytime)];
    }

    /// <summary>
    /// The special question is asked only at the first letter, before any door is completed; later
    /// rows get the usual task.
    /// </summary>
    protected override Beat SayTask() =>
        activeLevel + completedDoors == 0 ? Say(Sounds.WhatsBehindDoors, insteadOf: Moment.Task) : base.SayTask();

    protected override Story Victory()
    {
        var pet = EndingCharacters[ChooseAnother(LastEndingCharacter, EndingCharacters.Length)];
        var roofs = Put("Roofs", new Roofs(Configuration, new Actor(pet)), new Vector2(0, 22));
        Sounds.PictureSlideIn.Play();
        yield return GameCamera.MoveYTo(roofs.Object.Position.Y, 1).Eased(Ease.InOutSine);

        Sounds.NatureAmbience.Play();
        yield return Wait.For(roofs.RaiseSigns());
        yield return Wait.For(roofs.SoundLetters());

        FadeOutBGM();
        Guide.Say(Moment.Done);
        yield return Wait.For(roofs.Celebrate());
    }
}
