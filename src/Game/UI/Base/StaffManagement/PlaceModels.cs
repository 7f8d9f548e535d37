namespace Drellix.Game.UI.Base;

/// <summary>Models of the places where people are, of which one is shown.</summary>
public sealed class PlaceModels : Component
{
    [Setting] Dictionary<FacilityType, SceneObject> _places = [];

    public void Show(FacilityType place)
    {
        foreach (var (type, model) in _places) model.SetActive(type == place);
    }
}
