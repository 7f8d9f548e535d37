/*
 * Furnishes a game with just enough to start, reach home and ask the player which data he keeps.
 * Scenes, class registry and tables are made once, at first use, and shared by the devices on all
 * threads; Furnish puts them into the world of each device. Within a game three components move
 * things on: ReadyTables answers the request for tables, WayHome hears that answer and loads home,
 * and WayOn leads through the page between two scenes. They run only where the scene texts place
 * them.
 */
using Drellix.Engine.Content;
using Drellix.Game.App.Composition;
using Drellix.Game.Definitions.Loading;
using Drellix.Game.Definitions.Reading;
using Drellix.Game.Net.Sync;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Orders;

/// <summary>
/// A device on which home has no screens but the questions to the player, and all games share their tables. So thousands of them can be
/// started in a minute.
/// </summary>
sealed class LightDevice(CareerClock clock, RealmLine line) : Device(clock, line)
{
    /// <summary>
    /// Tags such as ReadyTables, WayHome and WayOn are the names of the nested classes below, so
    /// renaming a class means renaming its tag. The four question views take their title, message
    /// and buttons from Asks through "is", and a change there reaches them all.
    /// </summary>
    const string Scenes = """
        <Content>
          <Scene name="FakeLoading">
            <BaseSceneInstaller rootUICanvas="#Canvas"/> <LoginSceneInstaller/>
            <Object name="Start"><ReadyTables/> <NetMonoBehavior/> <WayHome/></Object>
            <Object name="Canvas" is="ScreenCanvas"/>
          </Scene>
          <Scene name="InnerLoading"><Object name="Start"><WayOn/></Object></Scene>
          <Scene name="SceneHome">
            <BaseSceneInstaller rootUICanvas="#Canvas"/>
            <Object name="Start"><ReadyTables/></Object>
            <Object name="Canvas" is="ScreenCanvas"/>
          </Scene>
          <Style name="Label" radius="1"/> <Style name="Button" radius="1"/> <Style name="Panel" radius="1"/>
          <View name="ScreenCanvas" anchor="fill">
            <RootUICanvas rootUIShowTransform="#OpenScreens" rootUIClosedTransform="#ClosedScreens"/>
            <Object name="OpenScreens" anchor="fill"><Slot/></Object>
            <Object name="ClosedScreens" anchor="fill"/>
          </View>
          <View name="Asks" size="900 560">
            <Label name="tmpTitle"/> <Label name="message"/> <Button name="btnNo"/> <Button name="btnYes"/> <Slot/>
          </View>
          <View name="UIPopupSavedState" is="Asks"><UIPopupSavedState/></View>
          <View name="UIPopUpSelectData" is="Asks">
            <UIPopUpSelectData/>
            <Label name="serverTexts" count="5"/> <Label name="clientTexts" count="5"/>
          </View>
          <View name="CWQuitOnDisconnect" is="Asks"><LeaveGameView/></View>
          <View name="CWReloadGameWithData" is="Asks"><LeaveGameView/></View>
        </Content>
        """;

    static readonly string _tableFolder = Path.Combine(ContentFolder.Find(), "tables");
    static readonly Lazy<ContentIndex> _content = new(static () => ContentIndex.Of([("scenes.xml", Scenes)]));
    /// <summary>
    /// The assembly of LightDevice is among them because the scenes place components that are
    /// declared in this class.
    /// </summary>
    static readonly Lazy<ClassRegistry> _classes = new(static () =>
        new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly, typeof(LightDevice).Assembly));
    /// <summary>
    /// Search starts devices on many threads. Lazy lets one of them read while the others wait, and
    /// if reading throws, each later device gets the same exception. Since all games hold these
    /// same objects, a game that changed a table would change it for the others.
    /// </summary>
    static readonly Lazy<IGenericBlueprint[]> _tables = new(ReadTables);

    protected override void Furnish()
    {
        var world = World;
        foreach (var table in _tables.Value) world.Project.BindInstance((object)table);
        // Each world has a set of its own over the same folder; the one in ReadTables serves only
        // for reading.
        world.Project.BindInstance(new SDataSet(_tableFolder) { IsInUse = true });
        world.UseContent(_content.Value, _classes.Value);
        world.ProjectInstaller = new ProjectInstaller();
        LocalLoadData.Practise();
    }

    static IGenericBlueprint[] ReadTables()
    {
        // Reading needs a world of its own, but the caller is in the midst of furnishing another.
        // That one is remembered here and made current again before the return, after which the
        // helper world is disposed.
        var before = World.Current;
        using var world = new World();
        world.Project.Bind<GameClientTracker>();
        world.Project.Install(new BlueprintServicesInstaller());
        var texts = new SDataSet(_tableFolder);
        texts.Refresh();
        // The spread resolves all tables before the first one is filled, so a table that gets
        // others injected finds them made, though still empty.
        IGenericBlueprint[] tables = [.. SDataSet.TableClasses.Select(type => (IGenericBlueprint)world.Project.Resolve(type))];
        foreach (var table in tables) table.DeserializeFromCsv(texts.GetDataText(table.GetType()));
        before.MoveHere();
        return tables;
    }

    /// <summary>The tables are there already.</summary>
    sealed class ReadyTables : Component
    {
        [Inject] readonly SignalBus _signals;

        protected override void OnStarted() => _signals.Subscribe<LoadBlueprintDataSignal>(_ => Tell().Forget(this));

        async Task Tell()
        {
            // The answer comes a frame after the request and not within its Fire call, so whoever
            // asked can finish first.
            await Delay.NextFrame(World.LifeToken);
            using var passage = Meanwhile.Begin();
            _signals.Fire<LoadBlueprintDataSucceededSignal>();
        }
    }

    /// <summary>The page of the start without its picture.</summary>
    sealed class WayHome : Component
    {
        [Inject] readonly SignalBus _signals;
        [Inject] readonly NetworkMessageManager _network;

        protected override void OnStarted() => _signals.Subscribe<LoadBlueprintDataSucceededSignal>(() => Go().Forget(this));

        async Task Go()
        {
            var load = World.Scenes.Load(SceneNames.Home);
            // Home is held back until a second has passed, the load has come to 0.9 and
            // SceneDirector knows the new scene. The wait ends at 0.9 and not at 1, because the
            // rest belongs to the activation that is forbidden here.
            load.AllowActivation = false;
            _network.SendRequestGetPoint();
            await Delay.RealSeconds(1, World.LifeToken);
            while (load.Progress < 0.9f) await Delay.NextFrame(World.LifeToken);
            SceneDirector.SetCurrentScene(load.Name);
            load.AllowActivation = true;
        }
    }

    /// <summary>The page between two scenes, without its picture.</summary>
    sealed class WayOn : Component
    {
        [Inject] readonly SignalBus _signals;
        [Inject] readonly SceneDirector _director;

        protected override void OnStarted()
        {
            // Subscribed before Go begins, so that the end of the load cannot be missed. The page
            // removes itself only when the new scene is there.
            _signals.Subscribe<FinishLoadingNewSceneSignal>(() => _director.UnloadSceneInBuildAsync(SceneNames.InnerLoading).Forget(this));
            Go().Forget(this);
        }

        async Task Go()
        {
            await Delay.RealSeconds(0.5f, World.LifeToken);
            // Additive, so this page stays until the signal above unloads it.
            _director.LoadNextScene(additive: true);
        }
    }
}
