using Drellix.Engine.Animation;
using Drellix.Engine.Pools;

namespace Drellix.Desktop.Tools;

/// <summary>Shows one thing of the content by itself, and again whenever a file changes. Effects that end play again.</summary>
sealed class Showcase : IDisposable
{
    /// <summary>A small piece of ground below a near camera.</summary>
    const string Room = "Showroom";

    readonly World _world;
    readonly string _name;
    readonly ContentWatch _watch;
    SceneObject? _shown;

    public Showcase(World world, string name)
    {
        (_world, _name) = (world, name);
        _watch = new ContentWatch(world, world.Content.Index, Open);
        world.Loop.During(FramePhase.Late, Repeat);
        Open();
    }

    public void Dispose() => _watch.Dispose();

    void Open()
    {
        var content = _world.Content;
        _shown = null;
        _world.Audio.StopEverything();
        if (content.HasScene(_name)) _world.Scenes.Load(_name);
        else if (content.Get<Music>(_name) is not null) _world.Audio.Music.Play(_name);
        else if (content.Get<Engine.Audio.Sound>(_name) is not null) _world.Audio.Play(_name);
        else if (content.Template(_name) is { } template) Show(template).Forget("show");
    }

    async Task Show(SceneObject template)
    {
        string? showroom = WorldSetup.FindGame().ShowroomOf(template);
        _world.Part<Exhibit>().Template = template;
        await _world.Scenes.Load(showroom ?? Room).Task;
        if (showroom is null) Place(template);
    }

    void Place(SceneObject template)
    {
        _shown = _world.Content.Make(template);
        // What only looks is built standing; units lie on the map already.
        if (template.GetAllBelow<Component>(withInactive: true).TrueForAll(static each => each is Visual or Shape or Animator))
            _shown.Transform.Rotation = Rotations.OnMapUp;
    }

    void Repeat()
    {
        if (_shown?.Get<IOneShot>() is not { IsOver: true }) return;
        _shown.Destroy();
        Place(_world.Content.Template(_name)!);
    }
}
