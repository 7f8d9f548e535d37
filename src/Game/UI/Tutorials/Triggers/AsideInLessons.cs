namespace Drellix.Game.UI.Tutorials;

/// <summary>Lets a part of a screen make room while a lesson runs, so that nobody is there twice.</summary>
public sealed class AsideInLessons : Component
{
    [Setting("Gone while a lesson runs.")] SceneObject[] _usual = [];
    [Setting("Stands there meanwhile.")] SceneObject[] _meanwhile = [];

    protected override void OnEnabled() => Switch();

    protected override void OnFrame() => Switch();

    void Switch()
    {
        bool isLesson = CanvasTutorials.IsBusy;
        foreach (var thing in _usual) thing.SetActive(!isLesson);
        foreach (var thing in _meanwhile) thing.SetActive(isLesson);
    }
}
