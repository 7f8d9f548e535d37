namespace Drellix.Engine.Rendering;

/// <summary>For components beside a look or a <see cref="ViewArea"/>: told when it comes into some camera's view, and when it has left all.</summary>
public interface IViewListener
{
    void OnCameIntoView();

    void OnLeftView();
}
