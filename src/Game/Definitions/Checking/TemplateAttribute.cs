namespace Drellix.Game.Definitions.Checking;

/// <summary>A column whose cells name templates, such as bullets and visual effects.</summary>
public sealed class TemplateAttribute() : ContentNameAttribute("Template");
