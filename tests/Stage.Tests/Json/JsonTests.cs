using System.Text.Json;

namespace Corvanta.Stage.Tests;

public sealed class JsonTests
{
    [Fact]
    public void A_record_is_its_fields_in_order_with_nothing_written_as_empty()
    {
        Assert.Equal("""{"id":0,"name":"","age":4,"bots":[],"half":0,"awake":false}""", RecordJson.Write(new Child()));
    }

    [Fact]
    public void A_record_reads_exact_names_only()
    {
        var child = RecordJson.Read<Child>("""{"Name":"Ada","id":7,"shoes":[1],"Nick":"A"}""")!;
        Assert.Equal((7, null, 4, null), (child.id, child.name, child.age, child.Nick));
    }

    [Theory]
    [InlineData("""{"NAME":12,"Age":"5","half":"newer","awake":1,"nick":"A"}""", "12 5 Newer True A")]
    [InlineData("""{"name":null,"age":null,"half":1,"awake":"true",}""", " 0 Newer True ")]
    [InlineData("""{"name":0.50,"age":5.0}""", "0.50 5 Classic False ")]
    public void The_general_reader_takes_what_a_server_means(string json, string expected)
    {
        var child = GeneralJson.Read<Child>(json)!;
        Assert.Equal(expected, $"{child.name} {child.age} {child.half} {child.awake} {child.Nick}");
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"age":""")]
    [InlineData("""{"age":"four"}""")]
    [InlineData("""{"age":99999999999}""")]
    [InlineData("""{"name":{}}""")]
    public void Both_readers_refuse_nonsense_in_the_same_way(string json)
    {
        Assert.ThrowsAny<JsonException>(() => RecordJson.Read<Child>(json));
        Assert.ThrowsAny<JsonException>(() => GeneralJson.Read<Child>(json));
    }

    [Fact]
    public void Tables_keep_their_keys()
    {
        var json = GeneralJson.Write(
            new Dictionary<Half, Dictionary<string, int>> { [Half.Newer] = new() { ["a"] = 1 } }
        );
        Assert.Equal("""{"Newer":{"a":1}}""", json);
        Assert.Equal(1, GeneralJson.Read<Dictionary<Half, Dictionary<string, int>>>(json)![Half.Newer]["a"]);
    }

    [Fact]
    public void Xml_that_says_utf16_comes_back_from_a_utf8_file()
    {
        using var show = new Rehearsal();
        var path = Path.Combine(Folders.Data, "child.xml");
        show.Finish(Files.Save(path, RecordXml.Write(new Child { name = "Zoë" })));

        Assert.Contains("utf-16", File.ReadAllText(path));
        Assert.Equal("Zoë", Files.Read(path, RecordXml.Read<Child>)!.name);
    }

    public enum Half
    {
        Classic,
        Newer,
    }

    public class Person
    {
        public int id;
    }

    public sealed class Child : Person
    {
        public string? name;
        public int age = 4;
        public List<int>? bots;
        public Half half;
        public bool awake;

        public string? Nick { get; set; }
    }
}
