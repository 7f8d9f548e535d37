/*
 * Checks how CSV text becomes typed tables, from single cells up to nested rows. The small classes
 * at the top describe a table of items with levels and steps, and a sheet of named values. Read
 * puts the shared header before the given rows and fills a new table. The later tests call the
 * cell converters and the line finder directly.
 */
using System.Globalization;

namespace Drellix.Game.Tests.Definitions;

public class BlueprintReadingTests
{
    /// <summary>
    /// ID to Rewards belong to the item, Level and Cost to a level, Step and Bonus to a step. A row
    /// leaves the cells of the outer parts empty when it only adds to them.
    /// </summary>
    const string Header = "ID,Name,Kind,Rewards,Level,Cost,Step,Bonus\n";

    sealed class Item
    {
        public int ID { get; init; }
        public string Name { get; init; }
        public ResourceType Kind { get; init; }
        public ResourceRecord[] Rewards { get; init; }
        public Levels Levels { get; init; }
    }

    /// <summary>
    /// The attribute names the column that holds the key of the nested rows. The property Levels
    /// itself has no column.
    /// </summary>
    [CsvHeaderKey("Level")]
    sealed class Levels : SubBlueprintByRow<int, Level>;

    sealed class Level
    {
        public ResourceRecord Cost { get; init; }
        public Steps Steps { get; init; }
    }

    [CsvHeaderKey("Step")]
    sealed class Steps : SubBlueprintByRow<int, Step>;

    sealed class Step
    {
        public (BuffType, float) Bonus { get; init; }
    }

    sealed class Items : GenericBlueprintByRow<int, Item>;

    sealed class Sheet : GenericBlueprintByColumn
    {
        public float Speed { get; init; } = 3;
        public int[] Costs { get; init; }
    }

    static Items Read(string rows)
    {
        var table = new Items();
        table.DeserializeFromCsv(Header + rows);
        return table;
    }

    [Fact]
    public void Rows_nest_under_the_last_row_with_a_key()
    {
        // The first row has a level but no item above it, so it is dropped. Step 1 has neither ID
        // nor level and joins level 0 of item 3; the next step 0 joins level 1. Step 7 stands in
        // the row of item 1, which has no level yet, so it is dropped too and does not fall to
        // item 3.
        var items = Read(""""
            ,,,,9,Coin:0:1,,
            3, Three ,Cash,"Coin:0:500,Weapon:12:1:5",0,Coin:0:1,0,Attack:1.5
            ,,,,,,1,Def:2
            # a comment
            ,,,,1,Coin:0:2,,
            ,,,,,,0,Def:3
            1,"One, ""first""",1,,,,7,Def:9
            ,,,,0,Coin:0:3,,
            """");

        // Keys keep the order of the file and are not sorted.
        Assert.Equal([3, 1], items.Keys);
        Assert.Equal("Three", items[3].Name);
        Assert.Equal([new(ResourceType.Coin, 0, 500), new(ResourceType.Weapon, 12, 1, 5)], items[3].Rewards);
        Assert.Equal([0, 1], items[3].Levels.Keys);
        Assert.Equal([(BuffType.Attack, 1.5f), (BuffType.Def, 2f)], items[3].Levels[0].Steps.Select(step => step.Bonus));
        Assert.Single(items[3].Levels[1].Steps);
        Assert.Equal("One, \"first\"", items[1].Name);
        Assert.Empty(items[1].Rewards);
        Assert.Empty(items[1].Levels[0].Steps);
    }

    [Fact]
    public void Reading_again_replaces_the_rows()
    {
        var items = Read("1,a,Coin,,,,,\n2,b,Coin,,,,,\n");
        // Row 1 is gone and row 2 is new: a second reading empties the table first, even when only
        // a header follows.
        items.DeserializeFromCsv(Header + "2,c,Coin,,,,,\n");
        Assert.Equal("c", Assert.Single(items).Name);
        items.DeserializeFromCsv(Header);
        Assert.Empty(items);
    }

    /// <summary>
    /// Rows are counted from 1 after the header, without comments, so the second item 1 is in row 2
    /// although a # line stands between. Names of kinds must match in case, and a key may not come
    /// twice.
    /// </summary>
    [Theory]
    [InlineData("1,a,Coin,,,,,\nx,b,Coin,,,,,", 2, "ID", "x")]
    [InlineData("1,a,coin,,,,,", 1, "Kind", "coin")]
    [InlineData("1,a,99,,,,,", 1, "Kind", "99")]
    [InlineData("1,a,Coin,Coin:0,,,,", 1, "Rewards", "Coin:0")]
    [InlineData("1,a,Coin,,0,,0,Attack:", 1, "Bonus", "Attack:")]
    [InlineData("1,a,Coin,,,,,\n#\n1,b,Coin,,,,,", 2, "ID", "1")]
    public void A_wrong_cell_is_named(string rows, int row, string column, string cell)
    {
        var error = Assert.ThrowsAny<BlueprintReadException>(() => Read(rows));
        Assert.Equal((row, column, cell), (error.Row, error.Column, error.Cell));
    }

    /// <summary>
    /// Column names are matched by case as well, so name does not serve for Name.
    /// </summary>
    [Fact]
    public void A_missing_column_is_named() =>
        Assert.Equal("Name", Assert.Throws<FieldDontExistInBlueprint>(() => new Items().DeserializeFromCsv("ID,name\n1,a\n")).Column);

    [Fact]
    public void Unreadable_parts_of_a_record_count_as_zero_unless_checked()
    {
        const string Row = "1,a,Coin,Gold:3:x,,,,";
        // Gold is no known kind and becomes the zero value, Coin; x becomes 0; the 3 between them
        // is kept.
        Assert.Equal([new(ResourceType.Coin, 3, 0)], Read(Row)[1].Rewards);
        // While Current is set, the same reading also notes its mistakes there. It is shared by
        // all readers, so it must be set back to null, or later readings would report to this
        // check.
        var check = TableCheck.Current = new TableCheck();
        Read(Row);
        TableCheck.Current = null;
        Assert.Contains("Gold:3:x", Assert.Single(check.Mistakes).Message);
    }

    [Fact]
    public void A_sheet_sets_the_properties_that_its_rows_name()
    {
        var sheet = new Sheet();
        sheet.DeserializeFromCsv("Key,Value\nCosts,\"5, 6\"\nUnknown,1\n");
        Assert.Equal((3f, 2), (sheet.Speed, sheet.Costs.Length));
        sheet.DeserializeFromCsv("Key,Value\n Speed , 1.25e1 \n");
        // Unlike a table of rows, a sheet keeps what the new text does not name: Costs still has
        // its two entries from the first reading. Spaces around names and values don't count.
        Assert.Equal((12.5f, 2), (sheet.Speed, sheet.Costs.Length));
    }

    [Theory]
    [InlineData("TRUE", true)]
    [InlineData("0", false)]
    [InlineData("yes", null)]
    [InlineData("2", null)]
    public void Flags_are_words_or_one_and_zero(string cell, bool? expected)
    {
        // Null stands for a cell that must be refused.
        if (expected is { } flag) Assert.Equal(flag, TypeConverterCache<bool>.Convert(cell));
        else Assert.Throws<ConversionException>(() => TypeConverterCache<bool>.Convert(cell));
    }

    [Fact]
    public void Numbers_are_read_as_exactly_as_the_library_does()
    {
        // The fixed seed gives the same numbers on each run, so a failure can be repeated.
        var random = new Random(1);
        for (int i = 0; i < 20000; i++)
        {
            string text = (random.Next(100_000_000) / Math.Pow(10, random.Next(8))).ToString("0.#######", CultureInfo.InvariantCulture);
            // Cutting to 7 characters can leave a point at the end: 123456.78 becomes 123456. and
            // must still be read as a float. For an int that is refused, as 1. below shows.
            if (i % 2 == 0 && text.Length > 7) text = text[..7];
            Assert.Equal(float.Parse(text, CultureInfo.InvariantCulture), TypeConverterCache<float>.Convert(text));
        }
        Assert.Equal([-1.5f, 1250, 0.5f], Array.ConvertAll(["-1.5", "1.25e3", ".5"], text => TypeConverterCache<float>.Convert(text)));
        Assert.Equal([-15, 7, int.MaxValue], Array.ConvertAll(["-15", "007", "2147483647"], text => TypeConverterCache<int>.Convert(text)));
        foreach (string wrong in new[] { "", ".", "1,5", "1.5.", "x" }) Assert.Throws<ConversionException>(() => TypeConverterCache<float>.Convert(wrong));
        // 3000000000 is above int.MaxValue, 2147483647, and must be refused instead of wrapping
        // round.
        foreach (string wrong in new[] { "", "1.5", "1.", "3000000000" }) Assert.Throws<ConversionException>(() => TypeConverterCache<int>.Convert(wrong));
    }

    [Fact]
    public void Maps_split_at_commas_or_at_semicolons_when_they_hold_lists()
    {
        Assert.Equal(20, TypeConverterCache<Dictionary<int, int>>.Convert("1:10,2:20")[2]);
        // Here the comma belongs to the list, so 1 gets 5 and 6, and the semicolon begins the
        // entry of 2.
        Assert.Equal([5, 6], TypeConverterCache<Dictionary<int, int[]>>.Convert("1:5,6;2:7")[1]);
    }

    [Fact]
    public void Lines_are_found_past_comments_and_breaks_in_cells()
    {
        const string Text = "A,B\n#x\n1,\"two\nlines\"\n2,b\n";
        Assert.Equal([3, 5], [CsvHelper.FindLine(Text, 1), CsvHelper.FindLine(Text, 2)]);
    }
}
