using System.Runtime.InteropServices;
using SDL;

namespace Qvx.Engine;

/// <summary>Who sits at this machine, as the system knows them. Languages are pairs like "pt" and "BR", the preferred one first.</summary>
public sealed record LocalUser(string Name, IReadOnlyList<(string Language, string Country)> Languages)
{
    public static unsafe LocalUser Read()
    {
        var languages = new List<(string, string)>();
        int count;
        var locales = SDL3.SDL_GetPreferredLocales(&count);
        if (locales != null)
            for (var i = 0; i < count; i++) languages.Add((text(locales[i]->language), text(locales[i]->country)));
        SDL3.SDL_free(locales);
        return new LocalUser(Environment.UserName, languages);
    }

    static unsafe string text(byte* utf8) => Marshal.PtrToStringUTF8((nint)utf8) ?? "";
}
