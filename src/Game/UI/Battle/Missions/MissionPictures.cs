namespace Drellix.Game.UI.Battle;

/// <summary>The picture of a mission, or that of a stage that has one of its own.</summary>
public sealed class MissionPictures : Component
{
    [Setting("By mission.")] SceneObject[] _pictures = [];
    [Setting("Of stages that have one of their own, named after both numbers, as Stage1_3.")] SceneObject[] _stagePictures = [];

    public void Show(int mission, int stage)
    {
        var own = Array.Find(_stagePictures, picture => picture.Name == $"Stage{mission}_{stage}");
        foreach (var picture in _stagePictures) picture.SetActive(picture == own);
        for (int i = 0; i < _pictures.Length; i++) _pictures[i].SetActive(own is null && i == mission);
    }
}
