using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using SkiaSharp;

namespace Drellix.Desktop.Text;

/// <summary>Takes the game's typeface out of the package that the build embeds; the package is read as data, never loaded.</summary>
static class InterPackage
{
    const string Resources = "!AvaloniaResources";

    /// <param name="weights">Names such as "Bold".</param>
    public static SKTypeface[] Read(params ReadOnlySpan<string> weights)
    {
        using var stream = typeof(InterPackage).Assembly.GetManifestResourceStream("inter")
            ?? throw new InvalidOperationException("The typeface is missing in this build.");
        using var package = new PEReader(stream);
        var data = FindResources(package);
        var faces = new SKTypeface[weights.Length];

        // Length, length of the index, version, count; then for each file its name, place and size. The files follow the index.
        data.ReadInt32();
        int indexLength = data.ReadInt32(), files = data.Offset + indexLength;
        data.ReadInt32();
        for (int left = data.ReadInt32(); left > 0; left--)
        {
            string name = data.ReadUTF8(data.ReadByte());
            int at = data.ReadInt32(), size = data.ReadInt32();
            int wanted = weights.IndexOf(Path.GetFileNameWithoutExtension(name).Split('-')[^1]);
            if (wanted < 0) continue;
            var file = data;
            file.Offset = files + at;
            faces[wanted] = SKTypeface.FromData(SKData.CreateCopy(file.ReadBytes(size)));
        }
        return faces;
    }

    static BlobReader FindResources(PEReader package)
    {
        var facts = package.GetMetadataReader();
        foreach (var handle in facts.ManifestResources)
        {
            var resource = facts.GetManifestResource(handle);
            if (facts.GetString(resource.Name) != Resources) continue;
            var section = package.GetSectionData(package.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress);
            return section.GetReader((int)resource.Offset, section.Length - (int)resource.Offset);
        }
        throw new InvalidOperationException($"The typeface's package has no {Resources}.");
    }
}
