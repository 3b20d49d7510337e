/*
 * Builds small graphs from two-letter links and checks the route that contagionResearch returns.
 * Each letter is a node, created when first seen, and path() turns the found nodes back into
 * letters.
 */
namespace Qvx.Tests.App;

public class GraphTests
{
    readonly Graph graph = new();
    readonly Dictionary<char, GraphNode> nodes = [];

    string path(char from, char to, bool bidirectionnal)
    {
        var found = graph.contagionResearch(nodes[from], nodes[to], bidirectionnal);
        return string.Concat(found.toArray().Select(node => nodes.First(pair => pair.Value == node).Key));
    }

    /// <summary>
    /// Between routes of equal length the link added first wins, hence acd. Without a route the
    /// result is a single node, not an empty list: c in the last row, where d links only to itself.
    /// </summary>
    [Theory]
    [InlineData("ab bc", 'a', 'c', false, "abc")]
    [InlineData("ab bc", 'c', 'a', false, "c")]
    [InlineData("ab bc", 'c', 'a', true, "cba")]
    [InlineData("ac ab cd bd", 'a', 'd', true, "acd")]
    [InlineData("ab bc cd ad", 'a', 'd', true, "ad")]
    [InlineData("ab cd", 'a', 'a', true, "a")]
    [InlineData("ab bc dd", 'a', 'd', true, "c")]
    public void Finds_the_shortest_way_over_the_links_added_first(string links, char from, char to, bool bidirectionnal, string expected)
    {
        foreach (var link in links.Split(' '))
        {
            foreach (var name in link)
                if (nodes.TryAdd(name, new GraphNode(0, 0)))
                    graph.addNode(nodes[name]);
            graph.addLink(new GraphLink(nodes[link[0]], nodes[link[1]]));
        }
        Assert.Equal(expected, path(from, to, bidirectionnal));
    }
}
