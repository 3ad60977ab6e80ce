"""Tells whether the code behind a sound has changed. Comments, layout and props that it does not use do not count."""
import ast
import hashlib
from functools import cache

from studio.places import SOUND

NOT_FOLLOWED = "studio.places", "studio.props"  # paths make no sound, and each recipe names its own props


@cache
def contents(module):
    """What a module defines (name: code) and what it takes from our other modules (name: module)."""
    tree = ast.parse((SOUND / f"{module.replace('.', '/')}.py").read_text(encoding="utf-8"))
    for node in ast.walk(tree):
        if isinstance(node, (ast.FunctionDef, ast.ClassDef)) and ast.get_docstring(node):
            del node.body[0]
    defined, taken = {}, {}
    for node in tree.body:
        if isinstance(node, (ast.FunctionDef, ast.ClassDef)):
            defined[node.name] = node
        elif isinstance(node, ast.Assign):
            defined |= dict.fromkeys(names_in(node.targets[0]), node)
        elif isinstance(node, ast.ImportFrom) and node.module.startswith("studio.") and node.module not in NOT_FOLLOWED:
            taken |= {alias.name: node.module for alias in node.names}
    return defined, taken


def names_in(node):
    return {part.id for part in ast.walk(node) if isinstance(part, ast.Name)}


@cache
def code_behind(module, name):
    """The definitions that a name leads to, however far."""
    found, seen, waiting = set(), set(), [(module, name)]
    while waiting:
        module, name = place = waiting.pop()
        if place in seen:
            continue
        seen.add(place)
        defined, taken = contents(module)
        if name in taken:
            waiting.append((taken[name], name))
        elif name in defined:
            found.add(skeleton(defined[name]))
            waiting += [(module, used) for used in names_in(defined[name])]
    return frozenset(found)


@cache
def skeleton(node):
    """Code as text, leaving out the empty fields that come and go with Python's versions."""
    if isinstance(node, ast.Constant):
        return repr(node.value)
    if not isinstance(node, ast.AST):
        return str(node)
    fields = [value if isinstance(value, list) else [value] for _, value in ast.iter_fields(node) if value]
    return f"{type(node).__name__}({';'.join(','.join(map(skeleton, field)) for field in fields)})"


def stamp_of(texts, code):
    return hashlib.sha256("\0".join([*texts, *sorted(code)]).encode()).hexdigest()[:16]
