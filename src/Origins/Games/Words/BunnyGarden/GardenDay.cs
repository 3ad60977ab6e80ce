using Corvanta.Look.Cast;
using Corvanta.Look.Classic.BunnyGarden;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>Many children come here every day, and find another garden each time.</summary>
sealed class GardenDay(DateTime today)
{
    // No two days in a row begin with the same thing, and no level has one twice.
    const int ThingsOfDay = 5;

    static readonly IReadOnlyList<(Puppet Puppet, Sounds Voice)> guests =
    [
        (Animals.Cat, Sounds.Meows),
        (Animals.Frog, Sounds.Croaks),
        (Animals.Dog, Sounds.Barks),
        (Animals.Seal, Sounds.SealBarks),
    ];

    readonly int number = DateOnly.FromDateTime(today).DayNumber;

    public Season Season { get; } = Season.Of(today, isDownUnder: Accents.Current == Accent.Australian);

    /// <summary>Who looks over the fence.</summary>
    public (Puppet Puppet, Sounds Voice) Guest => guests[number % guests.Count];

    /// <summary>Who comes to eat the word of this card.</summary>
    public Puppet HungryFor(int card) => GardenBunnies.Hungry[(number + card) % GardenBunnies.Hungry.Count];

    /// <summary>What comes up with its plants.</summary>
    public LostThing LostUnder(int card) => LostThing.All[(number * ThingsOfDay + card) % LostThing.All.Count];

    /// <summary>The can stays where it is. A child's first word is always watered.</summary>
    public bool RainsOn(int card) => card > 0 && (number + card) % 2 == 0;
}
