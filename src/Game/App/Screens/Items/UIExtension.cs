namespace Drellix.Game.App.Screens.Items;

/// <summary>Small chores of views and their presenters.</summary>
public static class UIExtension
{
    /// <summary>Removes what code listens to on all active buttons of a view.</summary>
    public static void OnRemoveButtonListener(this Component view)
    {
        foreach (var button in view.Object.GetAllBelow<Button>()) button.OnClick.RemoveAll();
    }

    /// <summary>Whether two boxes overlap or touch.</summary>
    public static bool CheckObjectOnBound(this IUIView _, Bounds a, Bounds b) =>
        Vector3.Min(a.Max, b.Max) is var upper && Vector3.Max(a.Min, b.Min) is var lower && lower.X <= upper.X && lower.Y <= upper.Y && lower.Z <= upper.Z;

    public static void FillChildWidthWithParentWidth(this IUIPresenter _, UIRect child, UIRect parent) => child.Width = parent.Width;

    public static string ToJsonString(this object value) => Json.Write(value);

    /// <summary>A copy of a view's template below a parent.</summary>
    public static async Task<T?> CreateView<T>(this IUIPresenter _, string template, Transform parent) where T : Component
    {
        var found = await GameAssets.LoadResourceAssetAsync<SceneObject>(template) ?? throw new KeyNotFoundException($"There is no view \"{template}\".");
        return World.Current.Content.Make(found, parent).Get<T>();
    }

    /// <summary>Shows a model in a view; the presenter is made when there is none yet.</summary>
    public static void InstantiateUIPresenter<TPresenter, TView, TModel>(this Container instantiator, ref TPresenter? presenter, TView view, TModel model)
        where TPresenter : BaseUIItemPresenter<TView, TModel> where TView : Component, IUIView
    {
        if (presenter is null)
        {
            presenter = instantiator.Create<TPresenter>();
            presenter.SetView(view);
        }
        presenter.BindData(model);
    }
}
