/*
 * Checks how Json turns objects into text and back, using small nested classes as specimens.
 * Sample and its Base fix the order of members and the values that a text may leave out, Holder
 * nests objects inside collections, and Forgiving has a lenient member for each kind of value
 * tried. The tests compare whole texts where they can, so a change in order, naming or number
 * format shows as well. Only the lenient test makes a World, because it counts warnings in that
 * world's log.
 */
using System.Text.Json.Serialization;

namespace Drellix.Engine.Tests.Storage;

public class JsonTests
{
    public class Base
    {
        public int First { get; set; } = 1;
    }

    public sealed class Sample : Base
    {
        [JsonPropertyName("s")] public string? Text { get; set; }
        public float Fraction { get; set; } = 0.1f;
        /// <summary>
        /// The int key 7 has to become the text "7", since JSON allows nothing but strings as keys.
        /// </summary>
        public Dictionary<int, int> Map { get; set; } = new() { [7] = 3 };
        public List<int> Numbers { get; set; } = [1, 2];
        [JsonIgnore] public int Derived => First + 1;
        public bool Flag { get; set; } = true;
    }

    public sealed class Forgiving
    {
        /// <summary>
        /// The initial 5 differs from the 0 expected for null and unreadable values, so a member
        /// that was merely skipped would be noticed.
        /// </summary>
        [Lenient] public int Int { get; set; } = 5;
        [Lenient] public long Long { get; set; } = 5;
        [Lenient] public float Single { get; set; } = 5;
        [Lenient] public bool Bool { get; set; } = true;
        [Lenient] public byte Byte { get; set; } = 5;
        [Lenient] public ulong ULong { get; set; } = 5;
        [Lenient] public decimal Decimal { get; set; } = 5;
    }

    [Fact]
    public void Members_stand_in_their_order_with_the_base_class_first() =>
        Assert.Equal("""{"First":1,"s":null,"Fraction":0.1,"Map":{"7":3},"Numbers":[1,2],"Flag":true}""", Json.Write(new Sample()));

    public sealed class Holder
    {
        public List<Holder> Own { get; set; } = [];
        public Dictionary<string, Sample[]> Samples { get; set; } = [];
        public int? Missing { get; set; }
    }

    [Fact]
    public void An_example_has_an_entry_wherever_a_used_object_may_have_one()
    {
        var example = Json.Example<Holder>();
        var sample = Assert.Single(Assert.Single(example.Samples).Value);
        // A new Sample begins with two numbers, so a count of 1 shows that the example's list
        // doesn't simply keep its initial content.
        Assert.Equal((1, 1), (sample.Map.Count, sample.Numbers.Count));
        Assert.False(string.IsNullOrEmpty(sample.Text));
        Assert.Equal(Json.Write(example), Json.Write(Json.Copy(example)));
    }

    /// <summary>
    /// A missing member keeps its initial value, and an unknown one is passed over with all that it
    /// contains. A list in the text replaces the initial one: [9] gives [9], not [1,2,9]. Null
    /// leaves First at 1 but does clear Map, which can hold null.
    /// </summary>
    [Theory]
    [InlineData("""{}""", """{"First":1,"s":null,"Fraction":0.1,"Map":{"7":3},"Numbers":[1,2],"Flag":true}""")]
    [InlineData("""{"Unknown":{"a":[1]},"Numbers":[9],"Map":{"0":1}}""", """{"First":1,"s":null,"Fraction":0.1,"Map":{"0":1},"Numbers":[9],"Flag":true}""")]
    [InlineData("""{"First":null,"Fraction":null,"Flag":null,"Map":null}""", """{"First":1,"s":null,"Fraction":0.1,"Map":null,"Numbers":[1,2],"Flag":true}""")]
    [InlineData("""{"s":"Zoë \"老\"","Fraction":2}""", """{"First":1,"s":"Zoë \"老\"","Fraction":2,"Map":{"7":3},"Numbers":[1,2],"Flag":true}""")]
    public void Reading_keeps_what_the_text_does_not_say(string text, string expected) => Assert.Equal(expected, Json.Write(Json.Read<Sample>(text)));

    /// <summary>
    /// Halves go to the even neighbour, so 2.5 gives 2 and 3.5 gives 4. 3000000000 is above the int
    /// limit of 2147483647 and gives 0 with a warning. 9007199254740993 is 2^53 + 1, which a detour
    /// through double would change.
    /// </summary>
    [Theory]
    [InlineData("Int", "null", "0", false)]
    [InlineData("Int", "\"12\"", "12", false)]
    [InlineData("Int", "2.5", "2", false)]
    [InlineData("Int", "3.5", "4", false)]
    [InlineData("Int", "true", "1", false)]
    [InlineData("Int", "3000000000", "0", true)]
    [InlineData("Int", "\"many\"", "0", true)]
    [InlineData("Int", "[1,{\"a\":2}]", "0", true)]
    [InlineData("Long", "9007199254740993", "9007199254740993", false)]
    [InlineData("Single", "1", "1", false)]
    [InlineData("Single", "\"1.5\"", "1.5", false)]
    [InlineData("Bool", "2", "true", false)]
    [InlineData("Bool", "\"False\"", "false", false)]
    [InlineData("Bool", "\"yes\"", "false", true)]
    [InlineData("Byte", "256", "0", true)]
    [InlineData("ULong", "18446744073709551615", "18446744073709551615", false)]
    [InlineData("Decimal", "0.1", "0.1", false)]
    public void Lenient_members_read_any_value(string member, string value, string expected, bool warns)
    {
        using var world = new World();
        var read = Json.Read<Forgiving>($$"""{"{{member}}":{{value}}}""");
        // The opening quote belongs to the search, so "Long" can't be found inside "ULong".
        Assert.Contains($"\"{member}\":{expected}", Json.Write(read));
        Assert.Equal(warns ? 1 : 0, world.Log.Lines.Count(line => line.Level == LogLevel.Warning));
    }
}
