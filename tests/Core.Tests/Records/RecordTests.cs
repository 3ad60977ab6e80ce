/*
 * Checks two ways of keeping data in files. The record service writes a whole object into a file
 * named after its type, and the local store saves single values by key below a base path. The
 * rehearsal plays their tasks to the end, collects what is logged and can take away the room on
 * the disk.
 */
using Corvanta.Services.DataService;
using Mirolune.DataService.Attributes.Runtime.Attributes;
using Mirolune.DataService.Attributes.Runtime.Impl;
using Mirolune.DataService.Impl;
using Mirolune.FileIO.Impl;
using Mirolune.LocalDataStore.Impl;

namespace Corvanta.Core.Tests;

public sealed class RecordTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly DefaultDataService<AttributeSerializerModule<SaveLocalAttribute>, CorvantaStorageModule> records = new();

    static string KiteFile => Path.Combine(Folders.Data, "LocalStorage", "Kite.json");

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_record_is_written_without_its_marked_members()
    {
        Assert.True(show.Finish(records.Save(new Kite { Secret = "string" })));

        // The whole text is compared: Secret was set and is missing, a whole float keeps its ".0",
        // null is written out, and Monday becomes 1.
        Assert.Equal(
            "{\n  \"Bows\": 4,\n  \"Height\": 2.0,\n  \"Wind\": 0.1,\n  \"Owner\": null,\n  \"Day\": 1\n}",
            File.ReadAllText(KiteFile)
        );
    }

    /// <summary>
    /// A null text means that there is no file, and loading must not create one. The last case has
    /// a byte order mark, an unknown member and a Secret, which is read although it is never
    /// written.
    /// </summary>
    [Theory]
    [InlineData(null, 4, null)]
    [InlineData("{}", 4, null)]
    [InlineData("\uFEFF{ \"Tail\": [1], \"Secret\": \"string\", \"Bows\": 7 }", 7, "string")]
    public void What_a_file_does_not_say_keeps_its_default(string? text, int bows, string? secret)
    {
        if (text != null)
            Files.Save(KiteFile, text);

        var kite = show.Finish(records.Load<Kite>());

        Assert.Equal((bows, secret, text != null), (kite.Bows, kite.Secret, Files.Exists(KiteFile)));
        Assert.Empty(show.Lines);
    }

    [Fact]
    public void The_local_store_answers_every_failure_and_stays_in_its_folder()
    {
        var store = new LocalDataStoreService(new FileIOService(), Path.Combine(Folders.Data, "ada"));
        Assert.True(show.Finish(store.Save("apples", 3)).Status);
        Assert.False(show.Finish(store.Save("../bo/apples", 9)).Status);
        show.RoomOnDisk = 0;
        Assert.False(show.Finish(store.Save("apples", 4)).Status);
        // The 3 shows that the save that failed for lack of room left the old value whole.
        Assert.Equal(3, show.Finish(store.GetAsync<int>("apples")).Obj);

        store.SetBasePath(Path.Combine(Folders.Data, "bo"));

        // Nothing is found here, so the earlier save to "../bo/apples" did not reach this folder
        // either. "../ada/apples" does exist, and must still be refused.
        var missing = store.Get<int>("apples");
        Assert.Equal((false, "File does not exist"), (missing.Status, missing.ErrorMessage));
        Assert.False(store.Get<int>("../ada/apples").Status);
    }

    sealed class Kite
    {
        public int Bows { get; set; } = 4;
        public float Height { get; set; } = 2;
        public float Wind { get; set; } = 0.1f;
        public string? Owner { get; set; }
        public DayOfWeek Day = DayOfWeek.Monday;

        [SaveLocal]
        public string? Secret { get; set; }
    }
}
