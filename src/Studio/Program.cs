try
{
    return Qvx.Studio.Commands.run(args);
}
catch (Exception e) when (e is InvalidDataException or CannotStartException
    or FileNotFoundException or DirectoryNotFoundException or UnauthorizedAccessException)
{
    // a slip in the content or in a path, or a machine that cannot draw: the words say it all
    Console.Error.WriteLine(e.Message);
    return 1;
}
