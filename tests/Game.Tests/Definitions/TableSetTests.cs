/*
 * Tests the loading and the checking of a whole folder of tables. The constructor fills a
 * temporary folder with the list of tables and a sheet for each class, mostly just a header, binds
 * it as the data set and opens a scene with a reader. A test then overwrites single sheets with
 * Write. It either calls Load, which fires the signal and steps frames until an answer is noted in
 * _signals, or runs BlueprintCheck over the folder without any loading.
 */
using System.Text.RegularExpressions;

namespace Drellix.Game.Tests.Definitions;

public sealed class TableSetTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tables").FullName;
    readonly World _world = new();
    readonly SDataSet _dataSet;
    readonly SceneObject _reader;
    /// <summary>
    /// Holds "loaded" or "damaged" in the order in which the answers came; Load empties it before
    /// it asks.
    /// </summary>
    readonly List<string> _signals = [];

    public TableSetTests()
    {
        _dataSet = new SDataSet(_folder);
        File.Copy(Path.Combine(Tables.FindFolder(), SDataSet.ListFile), Path.Combine(_folder, SDataSet.ListFile));
        // A table without a file counts as a mistake, so each class gets its sheet before a test
        // breaks one on purpose.
        foreach (var table in SDataSet.TableClasses) WriteHeader(table);
        _world.Project.BindInstance(_dataSet);
        _world.Project.Bind<GameClientTracker>();
        _world.Project.Install(new BlueprintServicesInstaller());
        _world.Project.MakeAtStart();
        _world.Project.Signals.Subscribe<LoadBlueprintDataSucceededSignal>(() => _signals.Add("loaded"));
        _world.Project.Signals.Subscribe<BlueprintIsDamagedSignal>(() => _signals.Add("damaged"));
        _world.Scenes.Open("Loading");
        _reader = new SceneObject("Tables");
        _reader.Add<BlueprintReaderManager>();
        // The reader gets a frame to start before a test fires the first signal at it.
        _world.Loop.Frames(1);
    }

    /// <summary>
    /// Holds the rows of LoadingText. It is asked of the container at each use, so a test looks at
    /// what is in force at that moment.
    /// </summary>
    HintBlueprint Hints => _world.Project.Resolve<HintBlueprint>();

    public void Dispose()
    {
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void The_tables_of_the_game_have_no_mistakes()
    {
        Assert.Empty(BlueprintCheck.Run(new SDataSet(Tables.FindFolder())));
        // Goes up or down with each table class that is added or removed, so that none drops out
        // of the check above unnoticed.
        Assert.Equal(83, SDataSet.TableClasses.Count);
    }

    [Fact]
    public void Loading_fills_the_tables_as_often_as_it_is_asked()
    {
        Write("LoadingText", "ID,Text\n0,first\n");
        Assert.Equal("loaded", Load());
        Write("LoadingText", "ID,Text\n0,second\n");
        Assert.Equal("loaded", Load());
        // Both texts have the key 0, so a single row with the second text shows that a new load
        // replaces the old rows.
        Assert.Equal("second", Assert.Single(Hints).Text);
    }

    [Fact]
    public void The_managers_of_two_scenes_read_one_after_the_other()
    {
        new SceneObject("Others").Add<BlueprintReaderManager>();
        _world.Loop.Frames(1);
        _world.Project.Signals.Fire(new LoadBlueprintDataSignal());
        // One signal reaches both readers, and each of them answers.
        Await(answers: 2);
        var begins = _world.Log.Lines.Where(line => line.Level == LogLevel.Info).Select(line => line.Text.Split(' ')[0]);
        // The first words of the log tell the order. If the second reader began before the first
        // had ended, two lines with "Load" would follow each other.
        Assert.Equal(["Load", "[BlueprintReader]", "Load", "[BlueprintReader]"], begins);
    }

    /// <summary>The scene that connects anew has a reader of its own, while the game goes on looking into the tables.</summary>
    [Fact]
    public void Tables_in_use_are_never_seen_half_filled()
    {
        const int Rows = 50_000;
        Write("LoadingText", "ID,Text\n" + string.Concat(Enumerable.Range(0, Rows).Select(id => $"{id},hint\n")));
        Load();
        // Only one reader may be left, as Load expects exactly one answer.
        _reader.Destroy();
        new SceneObject("Other").Add<BlueprintReaderManager>();
        _world.Loop.Frames(1);
        // Runs after each frame of the second load, when the full set of the first is still in
        // use. A table that was cleared and filled in place would show fewer rows in some frame.
        Load(eachFrame: () => Assert.Equal(Rows, Hints.Count));
    }

    /// <summary>
    /// The first text differs in a word and is refused. The second has other line ends and an empty
    /// line more, and still counts as the same.
    /// </summary>
    [Theory]
    [InlineData("ID,Text\n0,edited\n", "damaged")]
    [InlineData("ID,Text\r\n0,hint\r\n\r\n", "loaded")]
    public void A_packed_set_must_keep_its_texts_but_not_its_line_breaks(string text, string expected)
    {
        Write("LoadingText", "ID,Text\n0,hint\n");
        _dataSet.Refresh();
        // Seal comes after the sheet is written and the set refreshed, and before the sheet is
        // changed, so that the new text is measured against the sealed one.
        _dataSet.Seal();
        Write("LoadingText", text);
        Assert.Equal(expected, Load());
        // A refused set leaves the table empty rather than filled with the edited row.
        Assert.Equal(expected == "loaded" ? 1 : 0, Hints.Count);
    }

    [Fact]
    public void A_cell_that_cannot_be_read_is_named_and_ends_the_loading()
    {
        File.AppendAllText(_dataSet.PathOf("Boss"), "# the first boss\n10000,Boss,high\n");
        Assert.Equal("damaged", Load());
        Assert.Contains(_world.Log.Lines, line => line.Text.Contains("Boss.csv:3: Priority is 'high'"));
    }

    [Fact]
    public void The_check_finds_every_mistake_with_its_place()
    {
        // One misspelt header makes two mistakes, a column that is missing and one that is
        // unknown. The keys 0 and 2 leave a gap at 1.
        Write("LoadingText", "ID,Txt\n0,a\n2,b\n");
        // Enemy has only its header here, so any ID that points there is a mistake; the Quest row
        // below uses the same.
        Write("BulletBuff", "BulletID,BuffIDs\n7,\n");
        Write("SpecialShop", "ID,Resource,Price\n0,Drone:4:1,Gold:0:1\n");
        Write("IngameAds", "AccountLevel,RewardList,RewardRatio,PickupReward\n0,\"Coin:0:1,Cash:0:1\",1,Coin:0:1\n");
        Write("WMTrajectoryModifier", "ID,Priority,Scripts,FloatArr\n0,0,\",WMLinearTrajectory\",\n");
        Write("Quest", "ID,Type,Name,Description,XValue,NValue,PercentValue,TimeInSeconds,Wanted\n0,KillEnemyXByCounter,,,9,3,0,0,true\n");
        Write("WeaponMod", "ID,SkillIDs,GunType\n3,-1,Kinetic\n");
        Write("WeeklyTask", "ID,Name,NameParams,MaxProgress,Rewards,TaskType,Available\n0,,,1,,Login,false\n1,,,1,,Login,true\n2,,,1,,Login,true\n");
        Write("Stats", "ID,StatName,RollValues,UnitType\n0,damage,,Percent\n");
        // Drops the row EasyModeQuests and empties the values of the other rows that end in
        // ModeQuests, whose quests the small Quest sheet would not have.
        string settings = Regex.Replace(SheetOfTheGame("StaticConfigs"), "EasyModeQuests.*\n|(?<=ModeQuests,).*", "");
        Write("StaticConfigs", settings.Replace("EnergyCapacity,100", "EnergyCapacity,many\nNoSuchSetting,1"));
        File.Delete(_dataSet.PathOf("Slot"));
        File.AppendAllText(Path.Combine(_folder, SDataSet.ListFile), "Unknown\n");
        Assert.Equal(
            """
            tables/BulletBuff.csv:2: BulletID names 7, which Enemy does not have.
            tables/IngameAds.csv:2: RewardRatio has 1 entries, RewardList has 2.
            tables/LoadingText.csv:1: The column Text is missing.
            tables/LoadingText.csv:1: The column 'Txt' means nothing here.
            tables/LoadingText.csv:3: ID is '2'. These keys run from 0 without gaps, so 1 must come here.
            tables/Quest.csv:2: XValue names 9, which Enemy does not have.
            tables/Slot.csv:0: The table is missing or empty.
            tables/SpecialShop.csv:2: Price is 'Gold:0:1'. 'Gold' is not of the type ResourceType.
            tables/SpecialShop.csv:2: Resource names 4, which PlayerDrones does not have.
            tables/StaticConfigs.csv:1: The row EasyModeQuests is missing.
            tables/StaticConfigs.csv:3: EnergyCapacity is 'many'. 'many' is not of the type Int32.
            tables/StaticConfigs.csv:4: 'NoSuchSetting' means nothing here.
            tables/Stats.csv:2: RollValues has 0 entries and needs 1.
            tables/WMTrajectoryModifier.csv:2: Scripts names no class.
            tables/WeaponMod.csv:2: ID names 3, which WeaponModLevelSkill does not have.
            tables/WeaponMod.csv:2: ID names 3, which WeaponModExtraSkill does not have.
            tables/WeeklyTask.csv:4: A row above counts Login already, and only the first available one gains progress.
            tables/tables.txt:0: Nothing reads Unknown.
            """, string.Join("\n", BlueprintCheck.Run(_dataSet)));
    }

    [Fact]
    public void The_names_of_terms_and_templates_are_told_with_their_places()
    {
        Write("Chapter", "ID,Name\n0,first\n# empty names stand for nothing\n1,\n");
        Write("WMPresetBullet", "ID,BulletPath,BulletStats,BulletTrajectories,BulletContacts\n0,Spark,,,\n");
        Write("Mission", "ID,ScenePrefix,Level\n0,Stage_,0\n,,1\n");
        Assert.Equal(
            [
                "Template Spark tables/WMPresetBullet.csv:2", "Template Stage_0 tables/Mission.csv:2", "Template Stage_1 tables/Mission.csv:3",
                "Term first tables/Chapter.csv:2",
            ],
            BlueprintCheck.FindNames(_dataSet).Select(name => $"{name.Kind} {name.Name} {name.By}:{name.Line}").Order());
    }

    /// <summary>A sheet of settings has no columns of its own to stand for it, so it has all its rows.</summary>
    void WriteHeader(Type table)
    {
        var (data, sub) = (SDataSet.FilesOf(table).DataPath, SDataSet.FilesOf(table).SubDataPath);
        if (table.IsSubclassOf(typeof(GenericBlueprintByColumn)))
        {
            Write(data, SheetOfTheGame(data));
            return;
        }
        string header = string.Join(',', BlueprintCheck.GetHeader(table)) + "\n";
        Write(data, header);
        // Some tables are spread over a second file, which gets the same header.
        if (sub is not null) Write(sub, header);
    }

    static string SheetOfTheGame(string name) => File.ReadAllText(Path.Combine(Tables.FindFolder(), name + ".csv"));

    void Write(string table, string text) => File.WriteAllText(_dataSet.PathOf(table), text);

    string Load(Action? eachFrame = null)
    {
        _signals.Clear();
        _world.Project.Signals.Fire(new LoadBlueprintDataSignal());
        Await(answers: 1, eachFrame);
        return Assert.Single(_signals);
    }

    /// <summary>
    /// The condition itself drives the game: each try steps one frame, lets the caller look and
    /// counts the answers. After 120 seconds without enough of them the assertion fails, so a
    /// reader that hangs cannot block the run for good.
    /// </summary>
    void Await(int answers, Action? eachFrame = null) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _world.Loop.Frames(1);
        eachFrame?.Invoke();
        return _signals.Count >= answers;
    }, TimeSpan.FromSeconds(120)));
}
