namespace Corvanta.Look.Classic.PetRoom;

/// <summary>The pet room by day and by night.</summary>
public static class PetRoomSeries
{
    /// <summary>Two reference pictures.</summary>
    [PictureSeries]
    public static IEnumerable<Picture> DayAndNight() =>
        [
            new("classic/pet-room", c => PetRoomPictures.Room(c, false)),
            new("classic/pet-room-night", c => PetRoomPictures.Room(c, true)),
        ];
}
