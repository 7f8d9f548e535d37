/*
 * Gives the screen tests a world with a canvas, the shipped popup and widget content and the views
 * that each test class adds. A test calls Open, acts on Screens, and reads with Take what
 * happened. Open turns signals into words in Trace, and the presenters of the tests can write to
 * the same list where a derived class has bound it.
 */
namespace Drellix.Game.Tests.App.Screens;

/// <summary>A scene with a canvas for screens, and a trace of all that the screens tell each other.</summary>
public abstract class ScreenWorld : IDisposable
{
    /// <summary>
    /// Left without its closing tag, which the constructor adds after the views of the derived
    /// class.
    /// </summary>
    const string Views = """
        <Content>
          <Scene name="Room">
            <BaseSceneInstaller rootUICanvas="#Canvas"/>
            <Object name="Canvas" is="ScreenCanvas"/>
          </Scene>
          <Scene name="SceneHome" is="Room"/>
        """;

    static readonly (string, string)[] _shared = [Read("ui/popups.xml"), Read("ui/widgets.xml"), Read("screens/windows.xml")];

    protected ScreenWorld(string views = "")
    {
        // GetType gives the class of the running test, so components declared beside it can be
        // named in its views.
        World.UseContent(ContentIndex.Of([.. _shared, ("views.xml", Views + views + "</Content>")]),
            new ClassRegistry(typeof(World).Assembly, typeof(ScreenManager).Assembly, GetType().Assembly));
        World.ProjectInstaller = new ProjectInstaller();
    }

    protected World World { get; } = new();

    /// <summary>
    /// Derived classes bind this very list into the project, so it is emptied and never replaced.
    /// </summary>
    protected List<string> Trace { get; } = [];

    protected IScreenManager Screens => World.Project.Resolve<IScreenManager>();

    /// <summary>Whether the dimmed ground lies below a popup.</summary>
    protected bool IsDimmed => World.Scenes.FindFirst<Blur>() is not null;

    public void Dispose() => World.Dispose();

    protected void Open(string scene)
    {
        var load = World.Scenes.Load(scene);
        while (!load.IsDone) World.Loop.Frames(1);
        World.Loop.Frames(2);
        // Subscribed only now, so the trace leaves out the opening of the scene. Each call
        // subscribes again, so a test that compares traces should open one scene only.
        var signals = World.Project.Signals;
        signals.Subscribe<ScreenShowSignal>(signal => Write(signal.ScreenPresenter, "shown"));
        signals.Subscribe<ScreenHideSignal>(signal => Write(signal.ScreenPresenter, "closed"));
        signals.Subscribe<PopupShowedSignal>(signal => Write(signal.ScreenPresenter, "up"));
        signals.Subscribe<PopupHiddenSignal>(signal => Write(signal.ScreenPresenter, "down"));
        signals.Subscribe<ScreenSelfDestroyedSignal>(signal => Write(signal.ScreenPresenter, "destroyed"));
        signals.Subscribe<PopupBlurBgShowedSignal>(() => Trace.Add("ground"));
    }

    protected void PressBack()
    {
        World.Input.PressKey(Key.Escape);
        World.Input.ReleaseKey(Key.Escape);
        // Press and release both come before the first frame, so the loop sees a full key stroke.
        World.Loop.Frames(2);
    }

    /// <summary>What happened since the last call, and behind a line what follows within two frames.</summary>
    protected string Take()
    {
        Trace.Add("|");
        World.Loop.Frames(2);
        // Trims the line when nothing follows it: "A.down |" becomes "A.down", and an empty trace
        // gives an empty text. A line at the front stays, as in "| S.shown".
        string text = string.Join(" ", Trace).TrimEnd(' ', '|');
        Trace.Clear();
        return text;
    }

    static (string File, string Text) Read(string file) => (file, File.ReadAllText(Path.Combine(ContentFolder.Find(), file)));

    void Write(IScreenPresenter presenter, string what) => Trace.Add($"{presenter.GetType().Name}.{what}");
}
